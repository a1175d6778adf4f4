/*
 * Lays out a row in a Pane: an icon, a title with an optional second line, decorators and an
 * arrow. The variant picks a surface together with the colour that is drawn on it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Pane, type PaneProps } from '#/components/cards/Pane'
import { AngleRight } from '#/design/icons/AngleRight'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { IconSizes, Shadows, Spacing } from '#/design/tokens'

type TileProps = Omit<PaneProps, 'children'> & {
  title?: string
  /** A second line. */
  meta?: string
  icon?: ReactNode
  /** Shown in a row at the right. */
  decorators?: readonly ReactNode[]
  hasArrow?: boolean
  variant?: 'highlight' | 'subtle'
}

/** A card of one line. */
export function Tile({
  title,
  meta,
  icon,
  decorators = [],
  hasArrow = true,
  variant = 'subtle',
  style,
  ...rest
}: TileProps) {
  // Pane hands its children the light palette, yet the `subtle` surface is dark. So title, meta
  // and arrow get their colour from `looks`, while `icon` and `decorators` are drawn as the caller
  // made them.
  const { color } = looks[variant]
  return (
    <Pane {...rest} style={[styles.tile, looks[variant].surface, style]}>
      {icon}
      <View style={styles.main}>
        <Heading type="secondary" style={{ color }}>
          {title}
        </Heading>
        {meta ? (
          <Heading type="secondary" style={{ color }}>
            {meta}
          </Heading>
        ) : null}
      </View>
      {decorators.map((decorator, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a decorator is identified by its place
        <View key={index} style={styles.decorator}>
          {decorator}
        </View>
      ))}
      {hasArrow && <AngleRight size={IconSizes.m} color={color} />}
    </Pane>
  )
}

/**
 * A surface replaces Pane's light background, because Pane puts the style it is given after its
 * own.
 */
const looks = {
  highlight: {
    surface: { ...Shadows.hardBlockDark, backgroundColor: LightPalette.background.level0 },
    color: LightPalette.text.contrast,
  },
  subtle: {
    surface: { backgroundColor: DarkPalette.background.level0 },
    color: DarkPalette.text.contrast,
  },
} as const

/**
 * `main` takes the free width, which pushes decorators and arrow to the right edge. `minHeight`
 * lets a second line or a large font make the tile higher.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.s,
    minHeight: 60,
    padding: Spacing.s,
  },
  main: { flexGrow: 1, flexShrink: 1, maxWidth: '90%' },
  decorator: { paddingHorizontal: Spacing.s },
})
