import type { RefObject } from 'react'
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native'

export type KeyboardScrollViewProps = ScrollViewProps & {
  ref?: RefObject<ScrollViewInstance | null>
}

/** Scrolls what holds inputs: the one that has the focus stays above the keyboard. */
export function KeyboardScrollView(props: KeyboardScrollViewProps) {
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      // The keyboards for numbers have no key that closes them.
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  )
}
