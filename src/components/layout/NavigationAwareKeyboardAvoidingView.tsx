import { HeaderHeightContext } from '@react-navigation/elements'
import { type ComponentProps, use } from 'react'
import { StyleSheet } from 'react-native'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'

/** Fills a screen and gives up the height that the keyboard takes, the header not counted twice. */
export function NavigationAwareKeyboardAvoidingView(props: ComponentProps<typeof KeyboardAvoider>) {
  return (
    <KeyboardAvoider
      behavior="height"
      keyboardVerticalOffset={use(HeaderHeightContext)}
      style={styles.fill}
      {...props}
    />
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
