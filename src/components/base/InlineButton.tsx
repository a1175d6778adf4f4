import { Platform } from 'react-native'
import { Text, type TextProps } from '#/components/base/Text'

/** A button within a text. Android's screen reader reaches only links there. */
export const InlineButton = (props: TextProps) => (
  <Text accessibilityRole={Platform.OS === 'android' ? 'link' : 'button'} {...props} />
)
