import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { FieldScrollView, type FieldScrollViewProps } from '#/components/layout/FieldScrollView'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'

type KeyboardScrollViewProps = FieldScrollViewProps & {
  /** Below what scrolls, and above the keyboard: the button that sends a form. */
  footer?: ReactNode
}

/** Scrolls what holds inputs: the one that has the focus stays above the keyboard. */
export const KeyboardScrollView = ({ footer, ...rest }: KeyboardScrollViewProps) => (
  <KeyboardAvoider style={styles.fill}>
    <FieldScrollView showsEnd={!footer} {...rest} />
    {footer}
  </KeyboardAvoider>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
