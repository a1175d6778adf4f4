import { Text } from '#/components/base/Text'
import { FormErrors } from '#/components/form/parts'

/** Says why the whole form was refused; nothing without a reason. */
export function FormFailure({ children }: { children?: string | false }) {
  if (!children) return null
  return (
    <FormErrors accessibilityRole="alert" accessibilityLiveRegion="assertive">
      <Text scale="s" tone="utility">
        {children}
      </Text>
    </FormErrors>
  )
}
