import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import { AWAITING_TRAINING_PHYSICAL_ACTIVITY_ROUTINES_TAB_ROUTES as TABS } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import {
  DEPContentContainer,
  DEPGifContainer,
  DEPGifImage,
  DEPPageContainer,
} from '#/training/kit/containers'
import { exercisePictures } from '#/training/media'

const Tabs = createTopTabs()

export const PhysicalActivityRoutinesPage = () => (
  <Tabs.Navigator screenOptions={topTabBarOptions}>
    <Tabs.Screen
      name={TABS.STRETCHING}
      component={StretchingTab}
      options={{ title: 'Stretching' }}
    />
    <Tabs.Screen name={TABS.RUNNING} component={RunningTab} options={{ title: 'Running' }} />
    <Tabs.Screen name={TABS.PUSH_UPS} component={PushUpsTab} options={{ title: 'Push-Ups' }} />
    <Tabs.Screen name={TABS.SIT_UPS} component={SitUpsTab} options={{ title: 'Sit-Ups' }} />
  </Tabs.Navigator>
)

PhysicalActivityRoutinesPage.navigationOptions = {
  title: 'Physical Activity Routines',
  palette: LightPalette,
}

const StretchingTab = () => (
  <PhysicalActivityRoutine
    name="STRETCHING"
    image={exercisePictures.stretch}
    description="Stretch for at least five minutes before a workout, once your muscles are warm, and again after it. Hold each stretch for 20 to 30 seconds at the point where you feel a pull but no pain, and breathe calmly all the while. Never bounce: go slowly into the stretch, keep still, and come slowly out of it again."
  />
)

const RunningTab = () => (
  <PhysicalActivityRoutine
    name="RUNNING"
    image={exercisePictures.run}
    description="If you are new to running, begin with a slow jog and walk whenever you are out of breath. Add a few minutes each week, until you can run for 30 to 40 minutes without a stop."
  />
)

const PushUpsTab = () => (
  <PhysicalActivityRoutine
    name="PUSH-UPS"
    image={exercisePictures.pushUp}
    description="Begin with your hands on the ground a little wider than your shoulders, your arms straight and your feet together or up to a foot apart. Lower your whole body as one straight line until your upper arms are level with the ground. Push yourself up again until your arms are straight, which makes one repetition. A push-up with a bent back or with arms that are not straight at the top does not count. You may rest, but only in the upper position."
  />
)

const SitUpsTab = () => (
  <PhysicalActivityRoutine
    name="SIT-UPS"
    image={exercisePictures.sitUp}
    description="Lie on your back with your knees bent at a right angle, while a partner holds your feet. Cross your arms over your chest, with a hand on each shoulder. Sit up until your elbows touch your thighs, then lie back until your shoulder blades touch the ground. That makes one repetition. You may rest in the upper position, without holding on to your legs."
  />
)

type PhysicalActivityRoutineProps = { image: number; name: string; description: string }

const PhysicalActivityRoutine = ({ image, name, description }: PhysicalActivityRoutineProps) => (
  <DEPPageContainer>
    <PageScroll>
      <DEPGifContainer>
        <DEPGifImage accessibilityLabel="" source={image} />
      </DEPGifContainer>
      <DEPContentContainer>
        <Text scale="l" tone="contrast" weight="heading">
          {name}
        </Text>
        <Text style={Margin.top.s}>{description}</Text>
      </DEPContentContainer>
    </PageScroll>
  </DEPPageContainer>
)
