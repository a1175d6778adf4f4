/*
 * Shows the three facing movements as tabs under one header. Each tab draws its drill through
 * DrillSteps, and the focused one puts its own recording into the header of the page around the
 * tabs.
 */
import { useIsFocused, useNavigation } from '@react-navigation/core'
import { useEffect } from 'react'
import { AWAITING_TRAINING_FACING_MOVEMENTS_TAB_ROUTES as TABS } from '#/core/navigation/routes'
import type { ScreenNavigation } from '#/core/navigation/screen'
import { DrillSteps } from '#/training/drills/DrillSteps'
import { ABOUT_FACE, LEFT_FACE, RIGHT_FACE } from '#/training/drills/facingMovements'
import type { Drill } from '#/training/drills/records'
import { AudioPlayer } from '#/training/kit/AudioPlayer'
import { createTabPages } from '#/training/kit/createTabPages'
import { recordings } from '#/training/media'

/**
 * Gives a function that renders the player, the form in which the header option is expected.
 */
const headerRight = (source: number) => () => <AudioPlayer source={source} />

type FacingMovementsPageTemplateProps = { drill: Drill; recording: number }

/** Sets the recording of the page's header while the tab is focused. */
function FacingMovementsPageTemplate({ drill, recording }: FacingMovementsPageTemplateProps) {
  const navigation = useNavigation<ScreenNavigation>()
  const isFocused = useIsFocused()
  // Several tabs can be mounted at once, and all write to the same header. Without the focus
  // check, the last effect to run would decide the recording. Coming back to a tab changes
  // isFocused, so its recording is set again.
  useEffect(() => {
    // The tab's own navigation belongs to the tab navigator; the header is an option of the screen
    // that contains it.
    const page = navigation.getParent<ScreenNavigation>()
    if (isFocused) page?.setOptions({ headerRight: headerRight(recording) })
  }, [isFocused, navigation, recording])
  return <DrillSteps drill={drill} isNumbered />
}

const LeftFaceTab = () => (
  <FacingMovementsPageTemplate drill={LEFT_FACE} recording={recordings.leftFace} />
)
const AboutFaceTab = () => (
  <FacingMovementsPageTemplate drill={ABOUT_FACE} recording={recordings.aboutFace} />
)
const RightFaceTab = () => (
  <FacingMovementsPageTemplate drill={RIGHT_FACE} recording={recordings.rightFace} />
)

const Pages = createTabPages(
  { name: TABS.LEFT_FACE, title: 'Left Face', component: LeftFaceTab },
  { name: TABS.ABOUT_FACE, title: 'About Face', component: AboutFaceTab },
  { name: TABS.RIGHT_FACE, title: 'Right Face', component: RightFaceTab },
)

export const FacingMovementsPage = () => <Pages />

// The recording matches the first tab, so the header has a fitting player before any effect has
// run.
FacingMovementsPage.navigationOptions = {
  title: 'Facing Movements',
  headerRight: headerRight(recordings.leftFace),
}
