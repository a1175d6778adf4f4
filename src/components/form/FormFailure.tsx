import { StyleSheet } from 'react-native'
import { LiveText } from '#/components/base/LiveText'
import { FormErrors } from '#/components/form/parts'
import { useTheme } from '#/design/theme'

/** Says why the whole form was refused; nothing without a reason. */
export function FormFailure({ children }: { children?: string | false }) {
  const { buttonText } = useTheme()
  return (
    <FormErrors style={!children && styles.empty}>
      <LiveText
        accessibilityRole="alert"
        accessibilityLiveRegion="assertive"
        scale="s"
        style={[styles.text, { color: buttonText.primary }]}
      >
        {children || ''}
      </LiveText>
    </FormErrors>
  )
}

const styles = StyleSheet.create({
  empty: { height: 0, padding: 0 },
  text: { textAlign: 'center' },
})
