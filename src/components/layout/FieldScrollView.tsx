import { type RefObject, useEffect, useRef } from 'react'
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native'
import { Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'

export type FieldScrollViewProps = ScrollViewProps & {
  ref?: RefObject<ScrollViewInstance | null>
  /** Also scrolls to the end if the field stays in view, for a form whose button is there. */
  showsEnd?: boolean
}

/** Scrolls to the focused field once the keyboard is open. It belongs within a `KeyboardAvoider`. */
export function FieldScrollView({ ref, showsEnd = false, ...rest }: FieldScrollViewProps) {
  const own = useRef<ScrollViewInstance>(null)
  const scroll = ref ?? own
  useEffect(
    () =>
      keyboard.watch((height) => {
        // Once the page has made room.
        if (height)
          requestAnimationFrame(() => scroll.current && showField(scroll.current, showsEnd))
      }),
    [scroll, showsEnd],
  )
  return (
    <ScrollView
      // The keyboards for numbers have no key that closes them.
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      // iPhones may still be animating the smaller height, which would limit how far this can scroll.
      scrollToOverflowEnabled
      {...rest}
      ref={scroll}
    />
  )
}

function showField(scroll: ScrollViewInstance, showsEnd: boolean) {
  const content = scroll.getInnerViewRef()
  if (!content) return
  keyboard.measureField(content, (fieldTop, fieldHeight) =>
    scroll.measureInWindow((_x, top, _width, height) =>
      content.measureInWindow((_contentX, contentTop, _contentWidth, contentHeight) => {
        const end = Math.max(0, contentHeight - height)
        const nearest = Math.max(top - contentTop, fieldTop + fieldHeight - height)
        scroll.scrollTo({ y: showsEnd && end <= fieldTop - LABEL_HEIGHT ? end : nearest })
      }),
    ),
  )
}

/** A field's label is above its input. */
const LABEL_HEIGHT = Spacing.l
