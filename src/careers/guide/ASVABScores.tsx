/*
 * Shows four scores in a two by two table inside a collapsible item that starts expanded, or a
 * request to contact the recruiter. It is all or nothing: one missing score replaces the whole
 * table.
 */
import { View } from 'react-native'
import { useRecruiterSheet } from '#/careers/guide/useRecruiterSheet'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { CollapsibleItem } from '#/components/lists/CollapsibleItem'
import { Spacing } from '#/design/tokens'
import type { Training } from '#/training/records'

/** The user's test scores, or the way to have them added. */
export function ASVABScores({ training }: { training?: Training | null }) {
  // Training that is null or undefined leaves all four scores undefined, which leads to the text
  // about missing scores.
  const { adminScore, mechanicalScore, generalScore, engineeringScore } = training ?? {}
  // The outer array holds the table's rows, and the inner pairs are label and score. `as const`
  // keeps them as tuples, so that `row[0][0]`, the first label, is typed as a text and can serve
  // as the row's key.
  const rows = [
    [
      ['Administrative', adminScore],
      ['Mechanical', mechanicalScore],
    ],
    [
      ['General', generalScore],
      ['Electrical', engineeringScore],
    ],
  ] as const
  // Tests for truthiness, so a score of 0 counts as missing, just like null.
  const isComplete = rows.flat().every(([, score]) => score)
  return (
    <CollapsibleItem
      expanded
      hideTitleComponentExpanded={false}
      accessibilityLabel="My ASVAB Scores Collapsible Button"
      titleComponent={
        <Title accessibilityLabel="My ASVAB Scores Heading" weight="heading" tone="contrast">
          MY ASVAB SCORES
        </Title>
      }
    >
      {isComplete ? (
        <Table>
          {rows.map((row) => (
            <Row key={row[0][0]}>
              {row.map(([name, score]) => (
                <Cell key={name}>
                  <Text accessibilityLabel={`${name} Header`}>{name}</Text>
                  <Text accessibilityLabel={`${name} Score`} scale="l" weight="heading">
                    {String(score)}
                  </Text>
                </Cell>
              ))}
            </Row>
          ))}
        </Table>
      ) : (
        <MissingScores />
      )}
    </CollapsibleItem>
  )
}

function MissingScores() {
  const contactRecruiter = useRecruiterSheet()
  // The blanks beside the link sit in quoted strings, because JSX drops blanks at the end or start
  // of a line.
  return (
    <Text style={{ textAlign: 'center' }}>
      {'Please '}
      <Text accessibilityLabel="ASVAB Contact Your Recruiter" onPress={contactRecruiter}>
        contact your recruiter
      </Text>
      {' to add your ASVAB scores.'}
    </Text>
  )
}

const Title = styled(Text, { flex: 1, paddingVertical: Spacing.m, paddingLeft: Spacing.m })

/**
 * The table draws the top and left edges and each cell its right and bottom ones, so neighbours
 * share a single line instead of doubling it.
 */
const Table = styled(View, (palette) => ({
  borderTopWidth: 1,
  borderLeftWidth: 1,
  borderColor: palette.background.accent,
}))

const Row = styled(View, { flexDirection: 'row' })

const Cell = styled(View, (palette) => ({
  flex: 1,
  alignItems: 'center',
  padding: Spacing.s,
  borderRightWidth: 1,
  borderBottomWidth: 1,
  borderColor: palette.background.accent,
}))
