import { type DimensionValue, StyleSheet, View, type ViewProps } from 'react-native'
import { useIsCramped } from '#/components/base/fontScale'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { topTabBarOptions } from '#/components/navigation/TopTabBar'
import { AWAITING_TRAINING_FITNESS_STANDARDS_TAB_ROUTES as TABS } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import {
  type AgeBand,
  FEMALE_STANDARDS,
  MALE_STANDARDS,
  STANDARDS_DESCRIPTIONS,
  type Standards,
} from '#/fitness/standards/standards'
import {
  DEPCardContainer,
  DEPCardContent,
  DEPCardHeader,
  DEPContentContainer,
  DEPPageContainer,
} from '#/training/kit/containers'

const Tabs = createTopTabs()

export const FitnessStandardsPage = () => (
  <Tabs.Navigator screenOptions={topTabBarOptions}>
    <Tabs.Screen name={TABS.MALE} component={MaleTab} options={{ title: 'Male' }} />
    <Tabs.Screen name={TABS.FEMALE} component={FemaleTab} options={{ title: 'Female' }} />
  </Tabs.Navigator>
)

FitnessStandardsPage.navigationOptions = { title: 'Fitness Standards', palette: LightPalette }

const MaleTab = () => <FitnessStandardsTemplate gender="MALE" standards={MALE_STANDARDS} />
const FemaleTab = () => <FitnessStandardsTemplate gender="FEMALE" standards={FEMALE_STANDARDS} />

function FitnessStandardsTemplate({ gender, standards }: { gender: string; standards: Standards }) {
  return (
    <DEPPageContainer>
      <PageScroll>
        <DEPContentContainer>
          <Title name="Under 30 Header">{`${gender}S UNDER 30`}</Title>
          <StandardsTable
            accessibilityLabel="Under 30 Table"
            band={standards.underThirty}
            style={styles.table}
          />
          <Title name="30-39 Header">{`${gender}S 30 - 39`}</Title>
          <StandardsTable
            accessibilityLabel="30-39 Table"
            band={standards.overThirty}
            style={styles.table}
          />
          {STANDARDS_DESCRIPTIONS.map((paragraph) => (
            <Text
              key={paragraph}
              scale="s"
              accessibilityLabel="Standards Description"
              style={styles.paragraph}
            >
              {paragraph}
            </Text>
          ))}
          <StandardsAwardsTable
            accessibilityLabel="Standards Awards Table"
            standards={standards}
            style={styles.table}
          />
        </DEPContentContainer>
      </PageScroll>
    </DEPPageContainer>
  )
}

const Title = ({ name, children }: { name: string; children: string }) => (
  <Text scale="l" tone="contrast" weight="heading" accessibilityLabel={name}>
    {children}
  </Text>
)

type Cells = readonly (string | number)[]

const StandardsTable = ({ band, ...rest }: ViewProps & { band: AgeBand }) => (
  <Table
    {...rest}
    head={['STANDARD', '1.5 MI RUN', 'PUSH UPS', 'SIT UPS', 'WAIST']}
    rows={[
      ['Minimum', ...marks(band.min), band.min.waist],
      ['Maximum', ...marks(band.max), band.max.waist],
    ]}
  />
)

const StandardsAwardsTable = ({ standards, ...rest }: ViewProps & { standards: Standards }) => (
  <Table
    {...rest}
    head={['STANDARD', '1.5 MI RUN', 'PUSH UPS', 'SIT UPS', 'PULL UPS']}
    rows={[
      ['Stormcrest', ...marks(standards.stormcrest), standards.stormcrest.pullUps],
      ['Ironkite', ...marks(standards.ironkite), standards.ironkite.pullUps],
    ]}
  />
)

const marks = ({ run, pushUps, sitUps }: { run: string; pushUps: number; sitUps: number }) => [
  run,
  pushUps,
  sitUps,
]

type TableProps = ViewProps & { head: Cells; rows: readonly Cells[] }

/** Where five columns would break their words, the rows become the columns, which are fewer. */
function Table({ head, rows, ...rest }: TableProps) {
  const isTurned = useIsCramped()
  const widths = isTurned ? TURNED_WIDTHS : WIDTHS
  const [first = head, ...others] = isTurned
    ? head.map((title, column) => [title, ...rows.map((cells) => cells[column] ?? '')])
    : [head, ...rows]
  return (
    <DEPCardContainer {...rest}>
      <DEPCardHeader>
        <Row cells={first} widths={widths} />
      </DEPCardHeader>
      <DEPCardContent style={styles.rows}>
        {others.map((cells) => (
          <Row key={cells[0]} cells={cells} widths={widths} />
        ))}
      </DEPCardContent>
    </DEPCardContainer>
  )
}

type RowProps = { cells: Cells; widths: readonly DimensionValue[] }

const Row = ({ cells, widths }: RowProps) => (
  <View style={styles.row}>
    {cells.map((cell, column) => (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is identified by its column
        key={column}
        scale="s"
        weight="subheading"
        style={[column < cells.length - 1 && styles.cell, { width: widths[column] }]}
      >
        {cell}
      </Text>
    ))}
  </View>
)

const WIDTHS = ['27%', '20%', '20%', '15%', '18%'] as const
const TURNED_WIDTHS = ['36%', '34.5%', '29.5%'] as const

const styles = StyleSheet.create({
  table: { marginVertical: Spacing.m },
  paragraph: { marginTop: Spacing.s },
  rows: { gap: Spacing.m },
  row: { flex: 1, flexDirection: 'row' },
  cell: { paddingRight: Spacing.s },
})
