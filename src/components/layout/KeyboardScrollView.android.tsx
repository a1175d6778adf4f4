import { ScrollView, StyleSheet } from 'react-native'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import type { KeyboardScrollViewProps } from '#/components/layout/KeyboardScrollView'

/** Android keeps the focused input in view when the view around it becomes smaller. */
export function KeyboardScrollView(props: KeyboardScrollViewProps) {
  return (
    <KeyboardAvoider style={styles.fill}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} />
    </KeyboardAvoider>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
