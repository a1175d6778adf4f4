import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentType, ReactNode } from 'react'
import type { AnyScreen, ScreenOptions } from '#/core/navigation/screen'

/** Screens that lie on each other. */
export interface Stack {
  Navigator: ComponentType<{
    initialRouteName?: string
    screenOptions?: ScreenOptions
    children: ReactNode
  }>
  Screen: ComponentType<{
    name: string
    component: AnyScreen
    options?: AnyScreen['navigationOptions']
  }>
}

export const createStack = createStackNavigator as unknown as () => Stack
