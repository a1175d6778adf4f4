import { StyleSheet } from 'react-native'
import {
  KeyboardScrollView,
  type KeyboardScrollViewProps,
} from '#/components/layout/KeyboardScrollView'
import { useNavigationProps } from '#/components/layout/NavigationProps'

/** The frame of every tab of the editor: what is scrolled in it covers the picture and the name. */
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
