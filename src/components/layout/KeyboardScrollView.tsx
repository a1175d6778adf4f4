import { type ReactNode, type RefObject, useEffect, useImperativeHandle, useRef } from 'react'
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, StyleSheet } from 'react-native'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import { Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'

export type KeyboardScrollViewProps = ScrollViewProps & {
  ref?: RefObject<ScrollViewInstance | null>
  /** Below what scrolls, and above the keyboard: the button that sends a form. */
  footer?: ReactNode
}

/** Scrolls what holds inputs: the one that has the focus stays above the keyboard. */
export function KeyboardScrollView({ ref, footer, ...rest }: KeyboardScrollViewProps) {
  const scroll = useRef<ScrollViewInstance>(null)
  useImperativeHandle(ref, () => scroll.current as ScrollViewInstance)
  useEffect(
    () =>
      keyboard.watch((height) => {
        // Once the page has made room.
        if (height) requestAnimationFrame(() => scroll.current && showField(scroll.current))
      }),
    [],
  )
  return (
    <KeyboardAvoider style={styles.fill}>
      <ScrollView
        // The keyboards for numbers have no key that closes them.
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        {...rest}
        ref={scroll}
      />
      {footer}
    </KeyboardAvoider>
  )
}

/** Scrolls down to the focused input, and on to the end if both fit: a form's button is there. */
function showField(scroll: ScrollViewInstance) {
  const content = scroll.getInnerViewRef()
  if (!content) return
  keyboard.measureField(content, (fieldTop, fieldHeight) =>
    scroll.measureInWindow((_x, top, _width, height) =>
      content.measureInWindow((_contentX, contentTop, _contentWidth, contentHeight) => {
        const end = Math.max(0, contentHeight - height)
        const nearest = Math.max(top - contentTop, fieldTop + fieldHeight - height)
        scroll.scrollTo({ y: end <= fieldTop - LABEL_HEIGHT ? end : nearest })
      }),
    ),
  )
}

/** A field's label is above its input. */
const LABEL_HEIGHT = Spacing.l

const styles = StyleSheet.create({ fill: { flex: 1 } })
