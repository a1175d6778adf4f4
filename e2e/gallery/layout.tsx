/*
 * Gives the examples two flex wrappers that accept any View props, and an image held in a data
 * URI. The SVG text is percent-encoded because a bare `#`, as in its colours, would start the
 * fragment of the URI.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Spacing } from '#/design/tokens'

export function Column(props: ViewProps) {
  // The spread has to come first, so that the merged style replaces `props.style`. Within the
  // array later entries win: a caller's `padding: 16` overrides the default.
  return <View {...props} style={[styles.column, props.style]} />
}

export function Row(props: ViewProps) {
  return <View {...props} style={[styles.row, props.style]} />
}

const styles = StyleSheet.create({
  column: { gap: Spacing.s, padding: Spacing.m },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.s },
})

/** A picture that needs no server. */
export const picture = `data:image/svg+xml,${encodeURIComponent(`
<svg xmlns="http://www.w3.org/2000/svg" width="640" height="480">
  <linearGradient id="sky" x2="0" y2="1">
    <stop stop-color="#0a78b4"/><stop offset="1" stop-color="#f6d58b"/>
  </linearGradient>
  <rect width="640" height="480" fill="url(#sky)"/>
  <circle cx="460" cy="250" r="46" fill="#fff3c4"/>
  <path d="M0 400 180 220l90 90 110-130 260 230v70H0z" fill="#1b2632"/>
</svg>`)}`
