import { StyleSheet } from 'react-native'
import {
  KeyboardScrollView,
  type KeyboardScrollViewProps,
} from '#/components/layout/KeyboardScrollView'
import { useNavigationProps } from '#/components/layout/NavigationProps'

/** Scroll container of an editor tab, which collapses the header. */
export function EditTab({ contentContainerStyle, ...rest }: KeyboardScrollViewProps) {
  return (
    <KeyboardScrollView
      scrollEventThrottle={16}
      {...useNavigationProps()}
      {...rest}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
