import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import type { KeyboardScrollViewProps } from '#/components/layout/KeyboardScrollView'
import { keyboard } from '#/platform/keyboard'

export function KeyboardScrollView(props: KeyboardScrollViewProps) {
  useEffect(
    () =>
      keyboard.watch(() => {
        // Once the page has made room.
        requestAnimationFrame(() => document.activeElement?.scrollIntoView({ block: 'nearest' }))
      }),
    [],
  )
  return (
    <KeyboardAvoider style={styles.fill}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} />
    </KeyboardAvoider>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
