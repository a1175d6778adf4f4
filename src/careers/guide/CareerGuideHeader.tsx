/*
 * Stacks the guide's picture, the score table, a block of recommended careers and the two tabs.
 * The selected tab is owned by the page: it comes in as a prop and a press goes back through a
 * callback, so nothing here remembers it. The recommendations make their own query from the codes
 * in the training record, apart from the list below the header. Light and dark palettes alternate
 * between the blocks.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ASVABScores } from '#/careers/guide/ASVABScores'
import { useValdrenCareersList } from '#/careers/guide/queries'
import { SmallCareerCard } from '#/careers/guide/SmallCareerCard'
import { useOpenCareer } from '#/careers/guide/useOpenCareer'
import { Button } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { LoadState } from '#/components/lists/LoadState'
import { Carousel } from '#/components/media/Carousel'
import { navigate } from '#/core/navigation/requests'
import { HOME_TAB_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { queryLoad } from '#/core/queries/queryLoad'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import type { Training } from '#/training/records'

/**
 * The page uses the same two values to choose its query and its empty view.
 */
export type GuideTab = 'qualified' | 'saved'

interface CareerGuideHeaderProps {
  /**
   * May be null or undefined; the scores and the recommendations each handle that for themselves.
   */
  training?: Training | null
  selectedTab: GuideTab
  onSelectTab: (tab: GuideTab) => void
}

/** Everything above the guide's list. */
export const CareerGuideHeader = ({
  training,
  selectedTab,
  onSelectTab,
}: CareerGuideHeaderProps) => (
  <>
    <DetailHeading source={pictures.careerGuide} containerHeight={160}>
      <Text
        accessibilityLabel="Career Guide Title"
        accessibilityRole="header"
        weight="heading"
        tone="contrast"
        scale="xxl"
      >
        Career Guide
      </Text>
    </DetailHeading>
    <ThemeProvider palette={LightPalette}>
      <View style={styles.light}>
        <ASVABScores training={training} />
        <View style={styles.recommended}>
          <RecommendedCareers training={training} />
          <ViewAllCareersButton />
        </View>
      </View>
    </ThemeProvider>
    <ThemeProvider palette={DarkPalette}>
      <View style={styles.tabs} accessibilityRole="tablist">
        <Tab
          title="Qualified Careers"
          isSelected={selectedTab === 'qualified'}
          onPress={() => onSelectTab('qualified')}
        />
        <Tab
          title="Saved Careers"
          isSelected={selectedTab === 'saved'}
          onPress={() => onSelectTab('saved')}
        />
      </View>
    </ThemeProvider>
  </>
)

/** The career that the user has selected, or those that are featured for them. */
function RecommendedCareers({ training }: { training?: Training | null }) {
  // With no training both codes are undefined, which ends in no recommendations at all.
  const { selectedSpecialtyCode, topSpecialtyCodes } = training ?? {}
  const openCareer = useOpenCareer()
  const { width } = useWindowDimensions()
  // A selected career takes the place of the featured ones: with a selected code A and top codes B
  // and C, just A is requested.
  const codes = selectedSpecialtyCode ? [selectedSpecialtyCode] : topSpecialtyCodes
  // Must run before the return below, since hooks need the same order on each render. Without
  // codes it gets an empty list, for which no request is made.
  const query = useValdrenCareersList(codes ?? [])
  if (!codes) return null
  // The selected code stands alone in the request, so the first result is taken as its career. It
  // is undefined until the data is there, and the card waits for it.
  const [selected] = query.data ?? []
  // Null for `loading` and `empty` means that no placeholder stands in for those two states. The
  // carousel's items are half a window wide, so 400 gives 200, and the width follows a rotation.
  return (
    <>
      <Text weight="heading" scale="l">
        {selectedSpecialtyCode ? 'Your Selected Career' : 'Featured Careers For You'}
      </Text>
      <LoadState load={queryLoad(query)} what="careers" loading={null} empty={null} />
      {selectedSpecialtyCode ? (
        selected && <SmallCareerCard career={selected} onPress={() => openCareer(selected)} />
      ) : (
        <Carousel
          data={query.data}
          itemWidth={width / 2}
          style={styles.carousel}
          renderItem={({ item }) => (
            <SmallCareerCard career={item} onPress={() => openCareer(item)} />
          )}
        />
      )}
    </>
  )
}

/**
 * Goes to the careers tab inside the home page, hence the nested `screen` param. The guide's empty
 * view for saved careers uses this button too.
 */
export function ViewAllCareersButton() {
  const dispatch = useDispatch()
  return (
    <Button
      variant="secondary"
      onPress={() => dispatch(navigate(NAV_ROUTES.HOME_PAGE, { screen: HOME_TAB_ROUTES.CAREERS }))}
    >
      View All Careers
    </Button>
  )
}

type TabProps = { title: string; isSelected: boolean; onPress: () => void }

function Tab({ title, isSelected, onPress }: TabProps) {
  // The underlay is taken from the dark palette directly, so it matches just as long as the tabs
  // stay inside the dark theme.
  return (
    <TabButton
      accessibilityRole="tab"
      accessibilityLabel={`${title} Tab`}
      aria-selected={isSelected}
      underlayColor={DarkPalette.background.level2}
      onPress={onPress}
    >
      <Text weight="subheading" tone="contrast" style={styles.tabTitle}>
        {title}
      </Text>
      <Indicator isSelected={isSelected} />
    </TabButton>
  )
}

const TabButton = styled(Touchable, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level0,
}))

/**
 * Keeps its height when the tab is not selected and takes on the button's background instead, so
 * the titles do not move when the selection changes.
 */
const Indicator = styled(View, (palette, { isSelected }: { isSelected: boolean }) => ({
  height: 2,
  backgroundColor: isSelected ? palette.text.contrast : palette.background.level0,
}))

/**
 * The carousel's negative margin cancels the padding of the `recommended` block around it, letting
 * it reach the edges of the screen.
 */
const styles = StyleSheet.create({
  light: { backgroundColor: LightPalette.background.level0 },
  recommended: { gap: Spacing.m, padding: Spacing.m },
  carousel: { marginHorizontal: -Spacing.m },
  tabs: { flexDirection: 'row' },
  tabTitle: { textAlign: 'center', paddingVertical: Spacing.m },
})
