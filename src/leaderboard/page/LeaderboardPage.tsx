/*
 * Draws the leaderboard screen: a dark header with the user's name, league tiers and the end of
 * the league, above the tabs that `RoleTabs` supplies. The route parameter `isPrevious` decides
 * which week is shown. The page reads it, gives it to the header details and hands it to the tabs
 * through `navigationProps`. The results button and `goBack` change the week by setting that
 * parameter, so no second copy of it is held in state. The page starts no loads itself: it reads
 * leagues from the store, and the requests for them are made below, in the tabs.
 */
import { useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Spinner } from '#/components/base/Spinner'
import { Margin } from '#/components/base/spacing'
import { getInfoIcon, IconTooltip } from '#/components/form/IconTooltip'
import { CollapsibleTabHeader } from '#/components/layout/CollapsibleTabHeader'
import { useBackAction } from '#/components/navigation/useBackAction'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { useNow } from '#/core/useNow'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import {
  LeaderboardContainer,
  LeaderboardInfoContainer,
  LeaderboardLeagueIconsContainer,
  NameText,
} from '#/leaderboard/page/parts'
import { RoleTabs } from '#/leaderboard/page/RoleTabs'
import { leagueTiers } from '#/leaderboard/records'
import {
  selectIsGettingLeagueOrTeam,
  selectLeague,
  selectPreviousWeekLeague,
} from '#/leaderboard/selectors'
import { TierIcon } from '#/leaderboard/TierIcon'
import { leagueEnd } from '#/leaderboard/weeks'
import { fullName } from '#/profile/fullName'
import { loggedInUserSelector } from '#/profile/selectors'

type PageProps = ScreenProps<typeof NAV_ROUTES.LEADERBOARD_PAGE>

/** The user's league of this week, or of the last one, above the boards and tasks. */
export function LeaderboardPage({ route, navigation }: PageProps) {
  // The page may be opened without parameters, which means this week.
  const isPrevious = route.params?.isPrevious ?? false
  // Decides whether the results button is drawn. It looks at the stored league of last week and
  // not at `isPrevious`, so the button appears once that league is in the store.
  const hadLeague = useSelector(selectPreviousWeekLeague) !== null
  const now = useNow()

  /** From last week to this week, and from there off the page. */
  const goBack = () =>
    isPrevious ? navigation.setParams({ isPrevious: false }) : navigation.goBack()
  // Shares the two-step way back with the navigation: from last week the first step clears
  // `isPrevious`, and the second leaves the page.
  useBackAction(navigation, goBack)
  // A layout effect runs before the screen is painted, so a change of week does not show the old
  // title for a frame. The swipe gesture is turned off because it would leave the page at once,
  // without the step from last week to this one that `goBack` makes.
  useLayoutEffect(() => {
    const title = isPrevious ? 'Previous Leaderboard' : 'Leaderboard'
    navigation.setOptions({ title, gestureEnabled: false })
  }, [navigation, isPrevious])

  // The dark palette is for the header. `RoleTabs` puts its own light theme around the tabs, and
  // the tooltip in the details does the same for itself.
  return (
    <ThemeProvider palette={DarkPalette}>
      <LeaderboardContainer>
        <CollapsibleTabHeader NavigationView={RoleTabs} navigationProps={{ isPrevious }}>
          <LeaderboardInfoContainer>
            <LeaderboardInfoDetails isPrevious={isPrevious} />
            <NameText
              weight="subheading"
              scale="s"
              tone="subtle"
              accessibilityLabel="League Ends Field"
            >
              {leagueEnd(isPrevious, now)}
            </NameText>
            {hadLeague ? (
              <Button
                accessibilityLabel="View Previous Results Button"
                style={Margin.top.s}
                onPress={() => navigation.setParams({ isPrevious: true })}
              >
                View Previous Results
              </Button>
            ) : null}
          </LeaderboardInfoContainer>
        </CollapsibleTabHeader>
      </LeaderboardContainer>
    </ThemeProvider>
  )
}

/**
 * The name is drawn in every state, and the spinner is added to the content instead of replacing
 * it, so a league that is already known stays readable during a reload. The block with the
 * league's name and icons needs a league of this week or a tier of the shown week.
 */
function LeaderboardInfoDetails({ isPrevious }: { isPrevious: boolean }) {
  const user = useSelector(loggedInUserSelector)
  const current = useSelector(selectLeague)
  const previous = useSelector(selectPreviousWeekLeague)
  const isLoading = useSelector(selectIsGettingLeagueOrTeam)
  // Undefined when the shown week has no league. In the row of icons the one equal to `tier` is
  // drawn at size 46 and gets the tier passed on; the others are 36 and get none. Without a tier
  // no icon matches, so the whole row stays at 36.
  const tier = (isPrevious ? previous : current)?.tier
  return (
    <>
      <NameText weight="heading" scale="l" tone="contrast" accessibilityLabel="User Name">
        {fullName(user)}
      </NameText>
      {isLoading ? <Spinner style={styles.spinner} /> : null}
      {current || tier ? (
        <>
          <View style={styles.league}>
            <NameText
              weight="subheading"
              scale="s"
              tone="subtle"
              accessibilityLabel="League Name"
            >{`${tier ?? ''} League`}</NameText>
            <ThemeProvider palette={LightPalette}>
              <IconTooltip
                icon={getInfoIcon(12, DarkPalette.text.subtle)}
                buttonPadding={Spacing.s}
                tooltipPlacement="bottom"
                accessibilityLabel="League info"
                tooltipText="Compete against those in the same league. At the end of the week, the top 10 people level up."
              />
            </ThemeProvider>
          </View>
          <LeaderboardLeagueIconsContainer
            accessible
            accessibilityRole="image"
            accessibilityLabel="League Icons Field"
          >
            {leagueTiers.map((each) =>
              each === tier ? (
                <TierIcon key={each} tier={each} size={46} style={Margin.horizontal.xs} />
              ) : (
                <TierIcon key={each} size={36} style={Margin.horizontal.xs} />
              ),
            )}
          </LeaderboardLeagueIconsContainer>
        </>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  // In the corner, so that the header keeps its height.
  spinner: { position: 'absolute', top: Spacing.m, right: Spacing.m },
  league: { flexDirection: 'row', alignItems: 'center' },
})
