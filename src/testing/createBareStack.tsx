import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/core'
import type { ReactNode } from 'react'

/** A stack without headers, gestures and animations, which keeps every screen drawn. */
function StackNavigator(props: { children: ReactNode }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props)
  return (
    <NavigationContent>
      {state.routes.map(({ key }) => descriptors[key]?.render())}
    </NavigationContent>
  )
}

export const createBareStack = createNavigatorFactory(StackNavigator)
