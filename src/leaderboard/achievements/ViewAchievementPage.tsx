/*
 * Shows one achievement from the route's parameters: its title and a close button in the header,
 * and below them its picture and a list of steps. The steps are worked out from the user's
 * progress on each render, so nothing is kept in state here. The page reads no store either: it
 * shows the record as it was when the page was opened.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { lightNoHeaderNavigationOptions } from '#/components/navigation/options'
import { Panel, PanelHead } from '#/components/panels/Panel'
import { SettingsPanel } from '#/components/panels/SettingsPanel'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { Close } from '#/design/icons/Close'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { UnfilledCircle } from '#/design/icons/UnfilledCircle'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { LargeAchievementPicture } from '#/leaderboard/achievements/AchievementPicture'
import type { Achievement, UserAchievement } from '#/leaderboard/achievements/slice'
import { stepsOf } from '#/leaderboard/achievements/steps'

/** One achievement, and the steps that lead to it. */
export function ViewAchievementPage({
  route,
  navigation,
}: ScreenProps<typeof NAV_ROUTES.VIEW_ACHIEVEMENT_PAGE>) {
  // The parameters can be absent or empty, since the navigation saga sends an empty object unless
  // it has both the achievement and the record. The title then falls back to 'Achievement' and the
  // panel stays empty, but the close button still works.
  const { item, userAchievement } = route.params ?? {}
  return (
    <SettingsPanel
      open
      header={
        <View style={styles.header}>
          <Text
            accessibilityRole="header"
            weight="heading"
            scale="xl"
            tone="contrast"
            maxFontSizeMultiplier={1.7}
            style={styles.title}
          >
            {item?.displayName ?? 'Achievement'}
          </Text>
          <Button
            appearance="rectangle"
            variant="ghost"
            width={CLOSE_BUTTON_SIZE}
            height={CLOSE_BUTTON_SIZE}
            accessibilityLabel="Close"
            onPress={() => navigation.goBack()}
          >
            <Close size={IconSizes.m} tone="contrast" />
          </Button>
        </View>
      }
    >
      {item && userAchievement ? <Steps item={item} record={userAchievement} /> : null}
    </SettingsPanel>
  )
}

// The two keys after the spread win over keys of the same name in the shared options, so they have
// to stay below it.
ViewAchievementPage.navigationOptions = {
  ...lightNoHeaderNavigationOptions,
  palette: LightPalette,
  darkStatusBarContent: true,
}

/**
 * With sub-goals 1, 2 and 5, a goal of 10 and a progress of 3, the rows are 5 still to do, then 2
 * and 1 done. The key joins goal and description, so that two steps with an equal goal stay apart
 * as long as their texts differ. Each row is one accessible element whose label states the status,
 * which is otherwise told by the icon alone.
 */
const Steps = ({ item, record }: { item: Achievement; record: UserAchievement }) => (
  <ScrollView contentContainerStyle={styles.content}>
    <LargeAchievementPicture icon={item.icon?.url} achieved={Boolean(record.completionDate)} />
    <Panel>
      <PanelHead>
        <Heading type="secondary">{`To Earn ${item.displayName}`}</Heading>
      </PanelHead>
      <View style={styles.steps}>
        {stepsOf(item, record.progress).map(({ goal, description, isReached }) => (
          <View
            key={`${goal} ${description}`}
            accessible
            accessibilityLabel={`${description}, ${isReached ? 'done' : 'still to do'}`}
            style={styles.step}
          >
            {isReached ? (
              <GreenCheck size={STATUS_SIZE} />
            ) : (
              <UnfilledCircle size={STATUS_SIZE} tone="subtle" />
            )}
            <Text style={styles.text}>{description}</Text>
          </View>
        ))}
      </View>
    </Panel>
  </ScrollView>
)

/**
 * These constants and the styles stand below the components that use them. That works because they
 * are read only when a component renders, after the whole module has been evaluated.
 */
const CLOSE_BUTTON_SIZE = 60
const STATUS_SIZE = 26

/**
 * The title and the step texts take the width that is left in their rows, so a long text wraps
 * beside the button or icon.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', width: '100%', paddingLeft: Spacing.m },
  title: { flex: 1 },
  content: { gap: Spacing.l, padding: Spacing.m, paddingBottom: Spacing.xl },
  steps: { padding: Spacing.m, gap: Spacing.m },
  step: { flexDirection: 'row', alignItems: 'center', gap: Spacing.m },
  text: { flex: 1 },
})
