import { StyleSheet, Switch, type SwitchProps } from 'react-native'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { useTheme } from '#/design/theme'

/** The on/off switch of settings. A disabled one shows off. */
export function VNSwitch({ value, disabled, ...rest }: SwitchProps) {
  const { background, text } = useTheme()
  const on = Boolean(value) && !disabled
  const thumb = disabled ? background.level0 : on ? text.positive : DarkPalette.text.utility
  const off = withOpacity(text.subtle, 0.2)
  const track = disabled
    ? { false: background.level0, true: background.level0 }
    : { false: off, true: withOpacity(text.positive, 0.2) }
  return (
    <Switch
      // iOS would put it at the top of its row.
      style={styles.switch}
      ios_backgroundColor={off}
      {...rest}
      value={on}
      disabled={disabled}
      trackColor={track}
      thumbColor={thumb}
      // React Native Web has a separate prop for the colour of the switched-on thumb.
      {...{ activeThumbColor: thumb }}
    />
  )
}

const styles = StyleSheet.create({ switch: { alignSelf: 'center' } })
