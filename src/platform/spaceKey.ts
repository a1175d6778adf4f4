import type { PressableProps } from 'react-native'

/** Props that let the space bar press a control of this kind, where the system doesn't see to it. */
export type SpaceKey = (
  control: Pick<PressableProps, 'role' | 'accessibilityRole' | 'disabled' | 'onPress'>,
) => Pick<PressableProps, 'onKeyDown'> | undefined

export const spaceKey: SpaceKey = () => undefined
