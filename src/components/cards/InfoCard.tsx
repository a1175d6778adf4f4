/*
 * Shows texts in a light card, under an optional film or picture. The texts and the children stand
 * in one column, with `subTitle` above `title`; an empty one takes up no line. `shrinkBottom` acts
 * in three places that must stay in step: the pane's padding, the content's padding and the
 * title's margin.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Overspread } from '#/components/cards/Overspread'
import { Pane } from '#/components/cards/Pane'
import { LightPalette } from '#/design/palettes'
import { BorderRadius, Shadows, Spacing } from '#/design/tokens'

type InfoCardProps = {
  title?: string
  subTitle?: string
  /** A film or a picture above the texts. */
  headerContent?: ReactNode
  /** Leaves no room at the bottom. */
  shrinkBottom?: boolean
  children?: ReactNode
}

export function InfoCard({
  title,
  subTitle,
  headerContent,
  shrinkBottom = false,
  children,
}: InfoCardProps) {
  return (
    <Pane style={[styles.card, shrinkBottom && styles.shrunk]}>
      {headerContent && (
        <View style={styles.header}>
          <Overspread
            isGradient
            gradientColors={['transparent', 'rgba(0,0,0,0.2)']}
            style={styles.gradient}
          >
            {headerContent}
          </Overspread>
        </View>
      )}
      <View style={[styles.content, shrinkBottom && styles.shrunk]}>
        {subTitle ? <Heading type="secondary">{subTitle}</Heading> : null}
        {title ? <Heading style={!shrinkBottom && styles.title}>{title}</Heading> : null}
        {children}
      </View>
    </Pane>
  )
}

/**
 * `shrunk` sets the same `paddingBottom` as `content`, so it has to come later in the style array
 * to win. The header needs its fixed height: the Overspread in it is positioned absolutely and
 * would give it none.
 */
const styles = StyleSheet.create({
  card: { padding: Spacing.s },
  shrunk: { paddingBottom: 0 },
  header: {
    ...Shadows.blockMid,
    width: '100%',
    height: 220,
    marginBottom: Spacing.m,
    overflow: 'hidden',
    borderRadius: BorderRadius,
    backgroundColor: LightPalette.background.level1,
  },
  gradient: { overflow: 'hidden', borderRadius: BorderRadius },
  content: { paddingTop: Spacing.s, paddingBottom: Spacing.m, paddingHorizontal: Spacing.xs },
  title: { marginBottom: Spacing.m },
})
