import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { Behavior } from '#/design/tokens'

export type TouchableProps = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>
  /** How it looks while pressed. */
  activeOpacity?: number
  /** The colour behind it while pressed. */
  underlayColor?: string
}

/** Something that can be pressed, and looks so. Give it a role and a name. */
export function Touchable({
  style,
  activeOpacity = Behavior.activeOpacity,
  underlayColor,
  ...rest
}: TouchableProps) {
  return (
    <Pressable
      {...rest}
      style={({ pressed }) => [
        style,
        pressed && { opacity: activeOpacity },
        pressed && underlayColor ? { backgroundColor: underlayColor } : undefined,
      ]}
    />
  )
}
