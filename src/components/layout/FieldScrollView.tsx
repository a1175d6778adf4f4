import { createContext, type RefObject, useEffect, useRef } from 'react'
import {
  type HostInstance,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native'
import { Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'

export type FieldScrollViewProps = ScrollViewProps & {
  ref?: RefObject<ScrollViewInstance | null>
  /** Also scrolls to the end if the field stays in view, for a form whose button is there. */
  showsEnd?: boolean
}

/** Scrolls the nearest `FieldScrollView` until this part of its content is in view. */
export const ScrollToPart = createContext<(part: HostInstance) => void>(() => undefined)

/** How far down in the focused field its caret is, from 0 to 1. Text inputs keep this up to date. */
export const focusedCaret = { position: 1 }

/** Scrolls to the focused field once the keyboard is open. It belongs within a `KeyboardAvoider`. */
export function FieldScrollView({ ref, showsEnd = false, ...rest }: FieldScrollViewProps) {
  const own = useRef<ScrollViewInstance>(null)
  const scroll = ref ?? own
  useEffect(
    () =>
      keyboard.watch((height) => {
        if (height) showPart(scroll, measureFocusedField, showsEnd)
      }),
    [scroll, showsEnd],
  )
  const scrollToPart = (part: HostInstance) =>
    showPart(scroll, (content, onMeasure) =>
      part.measureLayout(content, (_x, top, _width, height) => onMeasure(top, height)),
    )
  return (
    <ScrollToPart value={scrollToPart}>
      <ScrollView
        // The keyboards for numbers have no key that closes them.
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        // iPhones may still be animating the smaller height, which would limit how far this can scroll.
        scrollToOverflowEnabled
        {...rest}
        ref={scroll}
      />
    </ScrollToPart>
  )
}

/** Gives the place of a part within what scrolls. */
type Measure = (content: HostInstance, onMeasure: (top: number, height: number) => void) => void

/** A field's label is above its input. */
const LABEL_HEIGHT = Spacing.l

const measureFocusedField: Measure = (content, onMeasure) =>
  keyboard.measureField(content, (top, height) =>
    onMeasure(top - LABEL_HEIGHT, height + LABEL_HEIGHT),
  )

function showPart(ref: RefObject<ScrollViewInstance | null>, measure: Measure, showsEnd = false) {
  // Once the page has made room for the keyboard, or for what is wrong with a field.
  requestAnimationFrame(() => {
    const scroll = ref.current
    const content = scroll?.getInnerViewRef()
    if (!scroll || !content) return
    measure(content, (partTop, partHeight) =>
      scroll.measureInWindow((_x, top, _width, height) =>
        content.measureInWindow((_contentX, contentTop, _contentWidth, contentHeight) => {
          const end = Math.max(0, contentHeight - height)
          // Of a text that is higher than the view, the lines around the caret.
          const shownHeight = partHeight > height ? height / 2 : partHeight
          const above = partHeight * focusedCaret.position - shownHeight / 2
          const shownTop = partTop + Math.max(0, Math.min(above, partHeight - shownHeight))
          const least = Math.max(0, shownTop + shownHeight - height)
          const nearest = Math.max(least, Math.min(top - contentTop, shownTop))
          scroll.scrollTo({ y: showsEnd && end <= shownTop ? end : nearest })
        }),
      ),
    )
  })
}
