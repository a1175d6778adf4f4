import { createStack } from '#/components/navigation/createStack'
import { defaultNavigationOptions } from '#/components/navigation/options'
import { FIRST_SCREENS, TAB_SCREENS, type TabRoute } from '#/core/navigation/tables'
import { useScreens } from '#/navigation/useScreens'

const Stack = createStack()

/** The screens of one bottom tab. */
export function TabStack({ route: { name } }: { route: { name: TabRoute } }) {
  const screenOf = useScreens()
  return (
    <Stack.Navigator
      initialRouteName={FIRST_SCREENS[name]}
      screenOptions={defaultNavigationOptions}
    >
      {TAB_SCREENS[name].map((screen) => (
        <Stack.Screen key={screen} {...screenOf(screen)} />
      ))}
    </Stack.Navigator>
  )
}
