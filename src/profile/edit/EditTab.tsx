import { StyleSheet } from 'react-native'
import { FieldScrollView, type FieldScrollViewProps } from '#/components/layout/FieldScrollView'
import { useNavigationProps } from '#/components/layout/NavigationProps'

/** Scroll container of an editor tab, which collapses the header. */
export function EditTab({ contentContainerStyle, ...rest }: FieldScrollViewProps) {
  return (
    <FieldScrollView
      scrollEventThrottle={16}
      {...useNavigationProps()}
      {...rest}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
