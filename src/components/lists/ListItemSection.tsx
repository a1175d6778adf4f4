import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import type { TextTone } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** One side of a row: a title with up to two lines of detail. Elements are drawn as they are. */
export type SectionContent = {
  title?: ReactNode
  /** 0 for as many as it takes, like `detailLines`. */
  titleLines?: number
  tone?: TextTone
  detail?: ReactNode
  detailLines?: number
  /** Stands before the detail. */
  detailIcon?: ReactNode
  secondaryDetail?: ReactNode
  /** Sets the details in, and off from the title. */
  tab?: boolean
  /** Sets the first detail off from the title. */
  topPadding?: boolean
}

export function ListItemSection({
  title,
  titleLines = 1,
  tone,
  detail,
  detailLines,
  detailIcon,
  secondaryDetail,
  tab,
  topPadding,
}: SectionContent) {
  return (
    <>
      {typeof title === 'string' ? (
        <Text weight="heading" tone={tone} numberOfLines={titleLines} style={styles.capitals}>
          {title}
        </Text>
      ) : (
        title
      )}
      {detail || detailIcon ? (
        <View style={[styles.line, tab && styles.tab, (tab || topPadding) && styles.apart]}>
          {detailIcon && <View style={styles.detailIcon}>{detailIcon}</View>}
          <Detail tone={secondaryDetail ? 'default' : 'nonessential'} lines={detailLines}>
            {detail}
          </Detail>
        </View>
      ) : null}
      {secondaryDetail ? (
        <View style={[styles.line, tab && styles.tab]}>
          <Detail tone="nonessential">{secondaryDetail}</Detail>
        </View>
      ) : null}
    </>
  )
}

type DetailProps = { tone: TextTone; lines?: number; children: ReactNode }

function Detail({ tone, lines = 1, children }: DetailProps) {
  if (typeof children !== 'string') return children
  return (
    <Text tone={tone} numberOfLines={lines} style={styles.detail}>
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  capitals: { textTransform: 'uppercase' },
  line: { flexDirection: 'row', alignItems: 'center' },
  tab: { paddingLeft: Spacing.s },
  apart: { paddingTop: Spacing.s },
  detailIcon: { marginRight: Spacing.xs },
  detail: { flexShrink: 1 },
})
