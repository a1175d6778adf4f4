import { View } from 'react-native'
import { Text } from '#/components/base/Text'
import { inputStyles } from '#/components/form/inputStyles'
import type { TextTone } from '#/design/palettes'
import { useTheme } from '#/design/theme'

export type ChoiceProps = {
  /** What is chosen. */
  text: string | undefined
  /** Shown while nothing is chosen. */
  placeholder?: string
  placeholderTextColor?: TextTone
  /** Wraps a long text instead of cutting it. */
  multiline?: boolean
}

/** The face of a field that opens something to choose from. */
export function Choice({
  text,
  placeholder,
  placeholderTextColor = 'contrast',
  multiline,
}: ChoiceProps) {
  const palette = useTheme()
  const { input, inputText } = inputStyles(palette)
  const color = text ? undefined : { color: palette.text[placeholderTextColor] }
  return (
    <View style={input}>
      <Text numberOfLines={multiline ? undefined : 1} style={[inputText, color]}>
        {text || placeholder}
      </Text>
    </View>
  )
}
