import { useIsFocused, useNavigation } from '@react-navigation/core'
import { useEffect } from 'react'
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import { AWAITING_TRAINING_FACING_MOVEMENTS_TAB_ROUTES as TABS } from '#/core/navigation/routes'
import type { ScreenNavigation } from '#/core/navigation/screen'
import { DrillSteps } from '#/training/drills/DrillSteps'
import { ABOUT_FACE, LEFT_FACE, RIGHT_FACE } from '#/training/drills/facingMovements'
import type { Drill } from '#/training/drills/records'
import { AudioPlayer } from '#/training/kit/AudioPlayer'
import { recordings } from '#/training/media'

const headerRight = (source: number) => () => <AudioPlayer source={source} />

type FacingMovementProps = { drill: Drill; recording: number }

/** While it is in view, the page's header plays its command. */
function FacingMovement({ drill, recording }: FacingMovementProps) {
  const navigation = useNavigation<ScreenNavigation>()
  const isFocused = useIsFocused()
  useEffect(() => {
    const page = navigation.getParent<ScreenNavigation>()
    if (isFocused) page?.setOptions({ headerRight: headerRight(recording) })
  }, [isFocused, navigation, recording])
  return <DrillSteps drill={drill} isNumbered />
}

const LeftFaceTab = () => <FacingMovement drill={LEFT_FACE} recording={recordings.leftFace} />
const AboutFaceTab = () => <FacingMovement drill={ABOUT_FACE} recording={recordings.aboutFace} />
const RightFaceTab = () => <FacingMovement drill={RIGHT_FACE} recording={recordings.rightFace} />

const Tabs = createTopTabs()

export const FacingMovementsPage = () => (
  <Tabs.Navigator initialRouteName={TABS.LEFT_FACE} screenOptions={topTabBarOptions}>
    <Tabs.Screen name={TABS.LEFT_FACE} component={LeftFaceTab} options={{ title: 'Left Face' }} />
    <Tabs.Screen
      name={TABS.ABOUT_FACE}
      component={AboutFaceTab}
      options={{ title: 'About Face' }}
    />
    <Tabs.Screen
      name={TABS.RIGHT_FACE}
      component={RightFaceTab}
      options={{ title: 'Right Face' }}
    />
  </Tabs.Navigator>
)

FacingMovementsPage.navigationOptions = {
  title: 'Facing Movements',
  headerRight: headerRight(recordings.leftFace),
}
