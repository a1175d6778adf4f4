import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLineLimit } from '#/components/base/fontScale'
import { Text } from '#/components/base/Text'
import type { TextTone } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

/** One side of a row: a title with up to two lines of detail. Elements are drawn as they are. */
export type SectionContent = {
  title?: ReactNode
  /** At normal font size; 0 for as many as it takes, like `detailLines`. */
  titleLines?: number
  tone?: TextTone
  detail?: ReactNode
  detailLines?: number
  /** Shown before the detail. */
  detailIcon?: ReactNode
  secondaryDetail?: ReactNode
  /** Sets the details in, and off from the title. */
  tab?: boolean
  /** Sets the first detail off from the title. */
  topPadding?: boolean
}

/** How far titles follow a large font of the device: long words still fit into a line. */
const MAX_TITLE_FONT_SCALE = 2

export function ListItemSection({
  title,
  titleLines = 1,
  tone,
  detail,
  detailLines = 1,
  detailIcon,
  secondaryDetail,
  tab,
  topPadding,
}: SectionContent) {
  const lineLimit = useLineLimit()
  return (
    <>
      {typeof title === 'string' ? (
        <Text
          weight="heading"
          tone={tone}
          numberOfLines={lineLimit(titleLines)}
          maxFontSizeMultiplier={MAX_TITLE_FONT_SCALE}
          style={styles.capitals}
        >
          {title}
        </Text>
      ) : (
        title
      )}
      {detail || detailIcon ? (
        <Line
          icon={detailIcon}
          tone={secondaryDetail ? 'default' : 'nonessential'}
          lines={lineLimit(detailLines)}
          style={[tab && styles.tab, (tab || topPadding) && styles.apart]}
        >
          {detail}
        </Line>
      ) : null}
      {secondaryDetail ? (
        <Line tone="nonessential" lines={lineLimit(1)} style={tab && styles.tab}>
          {secondaryDetail}
        </Line>
      ) : null}
    </>
  )
}

type LineProps = {
  icon?: ReactNode
  tone: TextTone
  lines: number
  style: StyleProp<ViewStyle>
  children: ReactNode
}

function Line({ icon, tone, lines, style, children }: LineProps) {
  const isText = typeof children === 'string'
  const text = isText ? (
    <Text tone={tone} numberOfLines={lines} style={icon ? styles.text : style}>
      {children}
    </Text>
  ) : (
    children
  )
  if (isText && !icon) return text
  return (
    <View style={[styles.line, style]}>
      {icon}
      {text}
    </View>
  )
}

const styles = StyleSheet.create({
  capitals: { textTransform: 'uppercase' },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xs },
  tab: { paddingLeft: Spacing.s },
  apart: { paddingTop: Spacing.s },
  text: { flexShrink: 1 },
})
