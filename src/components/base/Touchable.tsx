import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { Behavior } from '#/design/tokens'
import { keepFocus } from '#/platform/keepFocus'
import { spaceKey } from '#/platform/spaceKey'

export type TouchableProps = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>
  /** How it looks while pressed. */
  activeOpacity?: number
  /** The colour behind it while pressed. */
  underlayColor?: string
}

/** What can be pressed, and looks so: a button, unless the caller gives it another role. */
export function Touchable({
  style,
  activeOpacity = Behavior.activeOpacity,
  underlayColor,
  ...rest
}: TouchableProps) {
  return (
    <Pressable
      ref={rest.disabled === undefined ? undefined : keepFocus}
      accessibilityRole={rest.accessible === false ? undefined : 'button'}
      {...spaceKey(rest)}
      {...rest}
      {...(Platform.OS === 'ios' && isTab(rest) && asButton)}
      style={({ pressed }) => [
        style,
        pressed && { opacity: activeOpacity },
        pressed && underlayColor ? { backgroundColor: underlayColor } : undefined,
      ]}
    />
  )
}

/** iPhones know no tabs: VoiceOver would read one as plain text. */
const asButton = { role: undefined, accessibilityRole: 'button' } as const
const isTab = ({ role, accessibilityRole }: PressableProps) => (role ?? accessibilityRole) === 'tab'
