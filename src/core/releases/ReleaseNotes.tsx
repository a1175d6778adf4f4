/*
 * Draws the notes of one release: a row with its name and date, the description, and a block for
 * each update. Everything comes from the record passed in, and no state is kept. The headings
 * share `Title`, and a link in an update opens in the browser.
 */
import { StyleSheet, View } from 'react-native'
import { Text, type TextProps } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { formatDate, parseISODate } from '#/core/dates/dates'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import type { ReleaseUpdate, ReleaseVersionRecord } from '#/core/releases/requests'
import { Accessibility, Spacing } from '#/design/tokens'

/** A day without a time is that day everywhere. */
const dayOf = (date: ReleaseVersionRecord['date']) =>
  typeof date === 'string' ? parseISODate(date) : date

export function ReleaseNotes({ record }: { record: ReleaseVersionRecord }) {
  // Without `updates` only the header and the description appear. The name of an update is its key
  // in the list, so it must be unique within a release.
  const { name, date, description, updates = [] } = record
  return (
    <>
      <View style={styles.header}>
        <Title scale="l" accessibilityRole="header" style={styles.name}>
          {name}
        </Title>
        <Title scale="l">{formatDate(dayOf(date))}</Title>
      </View>
      <Text>{description}</Text>
      {updates.map((update) => (
        <Update key={update.name} {...update} />
      ))}
    </>
  )
}

function Update({ name, description, link }: ReleaseUpdate) {
  return (
    <View style={styles.update}>
      <Title scale="s" accessibilityRole="header">
        {name}
      </Title>
      {description ? <Text scale="s">{description}</Text> : null}
      {link ? (
        <Touchable
          accessibilityRole="link"
          style={styles.demo}
          onPress={() => handleOpenLinkInBrowser(link.includes('http') ? link : `https://${link}`)}
        >
          <Text scale="s" tone="action">
            Demo
          </Text>
        </Touchable>
      ) : null}
    </View>
  )
}

/**
 * A caller can replace `tone` and `weight`, which stand before the spread, while `style` is added
 * to the capitals.
 */
const Title = ({ style, ...rest }: TextProps) => (
  <Text tone="contrast" weight="heading" {...rest} style={[styles.capitals, style]} />
)

/**
 * `flexShrink` lets a long name wrap instead of pushing the date out of the row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.m },
  name: { flexShrink: 1 },
  capitals: { textTransform: 'uppercase' },
  update: { gap: Spacing.xs },
  demo: { ...Accessibility, alignSelf: 'flex-start', justifyContent: 'center' },
})
