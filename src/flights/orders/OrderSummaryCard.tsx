/*
 * Draws one order summary as a card: a heading, rows with icons, and sections that fold out. Any
 * field of the summary may be absent, so each part is built from what is there and drops out when
 * its text is empty. The card does no loading and keeps no state; it gets the whole summary from
 * its parent.
 */
import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { CollapsibleItem } from '#/components/lists/CollapsibleItem'
import { BookOpen } from '#/design/icons/BookOpen'
import { CalendarThin } from '#/design/icons/CalendarThin'
import type { IconComponent } from '#/design/icons/icon'
import { MilitaryCamp } from '#/design/icons/MilitaryCamp'
import { Network } from '#/design/icons/Network'
import { WenloSummaryUser } from '#/design/icons/WenloSummaryUser'
import { BorderRadius, IconSizes, Shadows, Spacing } from '#/design/tokens'
import type { OrderSummary } from '#/flights/orders/records'
import { DEPCollapsibleText } from '#/training/kit/containers'

export function OrderSummaryCard({ summary }: { summary: OrderSummary }) {
  const { squadron, currentFlight, scheduledEntryDate, proceedNoLaterThanDate } = summary
  // Absent parts are filtered out before joining. Squadron 320 without a date gives "SQ 320
  // Orders", and with neither the heading is just "Orders".
  const heading = [proceedNoLaterThanDate, squadron && `SQ ${squadron}`, 'Orders']
  // Squadron 320 and flight 12 give "Squadron 320 | Flight 12". With neither, the joined text is
  // empty and Row draws nothing.
  const unit = [squadron && `Squadron ${squadron}`, currentFlight && `Flight ${currentFlight}`]
  // Titles serve as React keys below, so they must differ from each other. `as const` keeps each
  // entry a pair, which lets title and text have their own types when taken apart.
  const sections = [
    ['Assignment', summary.assignment],
    ['General Instructions', summary.generalInstructions],
    ['Transportation', summary.transportation],
  ] as const
  return (
    <Card>
      <View style={styles.content}>
        <Heading scale="l" style={styles.heading}>
          {heading.filter(Boolean).join(' ')}
        </Heading>
        <Row Icon={WenloSummaryUser} text={summary.name} />
        <Row Icon={MilitaryCamp} text={summary.gainBase} />
        <Row Icon={CalendarThin} text={scheduledEntryDate && `Report by ${scheduledEntryDate}`} />
        <Row Icon={BookOpen} text={summary.gainUnit} />
        <Row Icon={Network} text={unit.filter(Boolean).join(' | ')} />
      </View>
      <Sections>
        {sections.map(([title, text]) =>
          text ? (
            <CollapsibleItem key={title} title={title} titleScale="l">
              <DEPCollapsibleText>
                <Text scale="s">{text}</Text>
              </DEPCollapsibleText>
            </CollapsibleItem>
          ) : null,
        )}
      </Sections>
    </Card>
  )
}

/**
 * Returns null for missing text rather than an empty row, since an empty View would still take up
 * a gap in the column of the card.
 */
const Row = ({ Icon, text }: { Icon: IconComponent; text: string | undefined }) =>
  text ? (
    <View style={styles.row}>
      <Icon size={IconSizes.xl} />
      <Text style={styles.text}>{text}</Text>
    </View>
  ) : null

const Card = styled(View, (palette) => ({
  ...Shadows.blockMid,
  margin: Spacing.m,
  borderRadius: BorderRadius,
  backgroundColor: palette.background.level0,
}))

/**
 * Clips the fold-out items to the round lower corners. The clipping sits here and not on Card,
 * because a view that hides its overflow would lose its own shadow on iOS.
 */
const Sections = styled(View, (palette) => ({
  overflow: 'hidden',
  borderTopWidth: 1,
  borderTopColor: palette.background.level1,
  borderBottomLeftRadius: BorderRadius,
  borderBottomRightRadius: BorderRadius,
}))

const styles = StyleSheet.create({
  content: { padding: Spacing.m, gap: Spacing.m },
  heading: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.m },
  text: { flex: 1 },
})
