import type { ReactNode } from 'react'
import { Fragment } from 'react'
import { View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Divider } from '#/components/lists/Divider'
import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import type { Palette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

/** The title beside the star. */
export const CareerTitleWrapper = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  gap: Spacing.s,
})

export const CareerTitleHeading = styled(Heading, { flex: 1 })

/** A list row without its indent, since the page has one. */
export const TestListItem = styled(ThumbnailListItem, { paddingLeft: 0 })

const Block = styled(View, (palette) => ({
  gap: Spacing.m,
  padding: Spacing.m,
  paddingVertical: Spacing.l,
  backgroundColor: palette.background.level0,
}))

/** A block of the page, in a palette of its own. */
export function CareerSection({ palette, children }: { palette: Palette; children: ReactNode }) {
  return (
    <ThemeProvider palette={palette}>
      <Block>{children}</Block>
    </ThemeProvider>
  )
}

/** Rows with dotted rules between them. */
export const DividedRows = ({ rows }: { rows: readonly ReactNode[] }) =>
  rows.map((row, index) => (
    // The rows are texts of one career, which never change their places.
    // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have the same text
    <Fragment key={index}>
      {index > 0 && <Divider weight="secondary" />}
      {row}
    </Fragment>
  ))
