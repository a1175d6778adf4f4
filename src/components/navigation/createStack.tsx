import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentType, ReactElement, ReactNode } from 'react'
import type { AnyScreen, ScreenNavigation, ScreenOptions } from '#/core/navigation/screen'

/** What is drawn around a screen, below its header. */
export type ScreenLayout = (props: {
  navigation: ScreenNavigation
  options: ScreenOptions
  children: ReactElement
}) => ReactElement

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
    layout?: ScreenLayout
    options?: AnyScreen['navigationOptions']
    getId?: AnyScreen['getId']
  }>
}

export const createStack = createStackNavigator as unknown as () => Stack
