import { StyleSheet } from 'react-native'
import {
  KeyboardScrollView,
  type KeyboardScrollViewProps,
} from '#/components/layout/KeyboardScrollView'

/** The frame of every tab of the editor. */
export function EditTab({ contentContainerStyle, ...rest }: KeyboardScrollViewProps) {
  return (
    <KeyboardScrollView {...rest} contentContainerStyle={[styles.content, contentContainerStyle]} />
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
