/*
 * Draws the two comparisons that the finance texts embed: a table of insurance costs and a set of
 * cards about education programs. Both put their data into the same Card, one as rows under column
 * titles, the other as labelled facts. The data is constant and already formatted for display, so
 * nothing is calculated or loaded here. In the table, one list of columns drives the titles, the
 * cells and their widths, which keeps them aligned.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { DEPCardContainer, DEPCardContent, DEPCardHeader } from '#/training/kit/containers'
import { SubHeading } from '#/training/kit/Sections'

/**
 * The dark palette wraps the header alone, so texts in it take their tones from that palette while
 * the content keeps the one of the page around it.
 */
const Card = ({ header, children }: { header: ReactNode; children: ReactNode }) => (
  <DEPCardContainer>
    <ThemeProvider palette={DarkPalette}>
      <DEPCardHeader>{header}</DEPCardHeader>
    </ThemeProvider>
    <DEPCardContent>{children}</DEPCardContent>
  </DEPCardContainer>
)

/**
 * Totals are written out, not added up, so a changed premium has to be changed in both columns of
 * every row. Each step of $50,000 costs $3.50: full coverage is 8 steps, 8 × $3.50 = $28.00, plus
 * $1.00 makes $29.00. The coverage is also the React key of its row and must stay unique.
 */
const SLGIAmounts = [
  { coverage: '$400,000', cost: '$28.00', premium: '$1.00', total: '$29.00' },
  { coverage: '$350,000', cost: '$24.50', premium: '$1.00', total: '$25.50' },
  { coverage: '$300,000', cost: '$21.00', premium: '$1.00', total: '$22.00' },
  { coverage: '$250,000', cost: '$17.50', premium: '$1.00', total: '$18.50' },
  { coverage: '$200,000', cost: '$14.00', premium: '$1.00', total: '$15.00' },
  { coverage: '$150,000', cost: '$10.50', premium: '$1.00', total: '$11.50' },
  { coverage: '$100,000', cost: '$7.00', premium: '$1.00', total: '$8.00' },
  { coverage: '$50,000', cost: '$3.50', premium: '$1.00', total: '$4.50' },
]

/**
 * The field picks both the cell of a row and the style of its column, so each one needs an entry
 * in SLGIAmounts and in styles. Without "as const" it would be a plain string and these lookups
 * would not type-check.
 */
const columns = [
  { field: 'coverage', title: 'COVERAGE AMOUNT' },
  { field: 'cost', title: 'MONTHLY COST' },
  { field: 'premium', title: 'TSGLI PREMIUM' },
  { field: 'total', title: 'TOTAL MONTHLY COST' },
] as const

/** A larger font would break the amounts in the middle on small phones. */
const MAX_FONT_SCALE = 1.25

/** What the life insurance costs a month, by the amount that it pays. */
export const InsuranceCosts = () => (
  <Card
    header={columns.map(({ field, title }) => (
      <Text
        key={field}
        scale="xs"
        weight="subheading"
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        style={styles[field]}
      >
        {title}
      </Text>
    ))}
  >
    {SLGIAmounts.map((row) => (
      <View key={row.coverage} style={styles.row}>
        {columns.map(({ field }) => (
          <Text key={field} scale="s" maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles[field]}>
            {row[field]}
          </Text>
        ))}
      </View>
    ))}
  </Card>
)

/**
 * Facts are lists even when they have a single line, since Fact puts a bullet before each: ['36']
 * shows as "• 36". Titles serve as keys and must differ.
 */
const BENEFITS = [
  {
    title: 'POST-9/11 GI BILL',
    service: [
      '90 Days of active service after Sept 10, 2001',
      '30 Days if discharged due to disability',
    ],
    months: ['36'],
    payment: [
      'Tuition: Paid to school',
      'Housing Stipend: Paid monthly to student',
      'Books & Supplies: Paid to student at beginning of term',
    ],
    duration: [
      'Lifetime for those whose last discharge or release from Active Duty is on or after 01/01/2013',
    ],
    cost: ['$0'],
  },
  {
    title: 'MGIB-ACTIVE DUTY',
    service: ['2 year continuous enlistment (min. duty varies by service date, branch, etc.)'],
    months: ['36'],
    payment: ['Paid to student'],
    duration: ['Generally 10 years from last day of Active Duty'],
    cost: ['$100 per month for 12 months of service'],
  },
  {
    title: 'MGIB-SELECTED RESERVES',
    service: ['6-year commitment (after 6/30/85)'],
    months: ['36'],
    payment: ['Paid to student'],
    duration: ['Ends the day you leave Selected Reserves'],
    cost: ['$0'],
  },
]

/**
 * The line itself is the key, so the same text must not occur twice under one label.
 */
const Fact = ({ label, lines }: { label: string; lines: readonly string[] }) => (
  <View style={Margin.bottom.s}>
    <SubHeading>{label}</SubHeading>
    {lines.map((line) => (
      <Text key={line} scale="s">{`• ${line}`}</Text>
    ))}
  </View>
)

/** The programs that pay for an education. */
export const BenefitCards = () =>
  BENEFITS.map(({ title, service, months, payment, duration, cost }) => (
    <View key={title} style={Margin.top.m}>
      <Card header={<Text weight="subheading">{title}</Text>}>
        <Fact label="Minimum Service Required" lines={service} />
        <Fact label="Max # of Months of Benefits" lines={months} />
        <Fact label="How Payment is Made" lines={payment} />
        <Fact label="Duration of Benefits" lines={duration} />
        <Fact label="Program Cost" lines={cost} />
      </Card>
    </View>
  ))

/**
 * The widths of the four columns add up to the full row: 30 + 25 + 25 + 20 = 100 percent. Widening
 * one means narrowing another. The padding lies inside the width and keeps neighbours apart; the
 * last column needs none.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: Spacing.s },
  coverage: { width: '30%', paddingRight: Spacing.s },
  cost: { width: '25%', paddingRight: Spacing.s },
  premium: { width: '25%', paddingRight: Spacing.s },
  total: { width: '20%' },
})
