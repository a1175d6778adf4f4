import { StyleSheet } from 'react-native'
import { Text } from '#/components/base/Text'
import { FormErrors } from '#/components/form/parts'
import { useTheme } from '#/design/theme'

/** Says why the whole form was refused; nothing without a reason. */
export function FormFailure({ children }: { children?: string | false }) {
  const { buttonText } = useTheme()
  if (!children) return null
  return (
    <FormErrors accessibilityRole="alert" accessibilityLiveRegion="assertive">
      <Text scale="s" style={[styles.text, { color: buttonText.primary }]}>
        {children}
      </Text>
    </FormErrors>
  )
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } })
