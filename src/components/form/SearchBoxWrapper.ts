/*
 * Styles the full-width row that holds a search input and its buttons, with a background looked up
 * by name in the current palette.
 */
import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import type { BackgroundName } from '#/design/palettes'
import { Accessibility, Spacing } from '#/design/tokens'

/**
 * The defaults replace only undefined, so a `borderRadius` of 0 gives square corners.
 */
type WrapperProps = { background?: BackgroundName; borderRadius?: number }

/** The bar of a search. */
export const SearchBoxWrapper = styled(
  View,
  (palette, { background = 'level2', borderRadius = 25 }: WrapperProps) => ({
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: Accessibility.minHeight,
    paddingLeft: Spacing.m,
    paddingRight: Spacing.s,
    borderRadius,
    backgroundColor: palette.background[background],
  }),
)
