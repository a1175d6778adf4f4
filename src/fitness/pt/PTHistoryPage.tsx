import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Chip } from '#/components/layout/Chip'
import { ProgressCircle } from '#/components/layout/ProgressCircle'
import { CollapsibleItem } from '#/components/lists/CollapsibleItem'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { actionTypes, showActionSheet } from '#/components/sheets/showActionSheet'
import { formatDate } from '#/core/dates/dates'
import { request } from '#/core/requests/request'
import { useLocalTime } from '#/core/useNow'
import { LightPalette } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { components, getScoreDisplayString } from '#/fitness/pt/scores'
import { ScoreLine, ScoreTitle } from '#/fitness/pt/scoreTexts'
import { DEPPageContainer } from '#/training/kit/containers'
import type { PTHistoryEntry } from '#/training/records'
import { awaitingTrainingActions } from '#/training/requests'
import { selectPTHistory } from '#/training/selectors'

export function PTHistoryPage() {
  const history = useSelector(selectPTHistory)
  return (
    <DEPPageContainer>
      {history.length ? (
        <PrimaryFlatList
          level={0}
          data={history}
          keyExtractor={({ time }) => String(time)}
          renderItem={({ item }) => <ScoreHistoryDisplay score={item} />}
        />
      ) : (
        <EmptyStateContainer>
          <Text weight="subheading" style={styles.centred}>
            Return to the PT Calculator to calculate a score and add it to your history
          </Text>
        </EmptyStateContainer>
      )}
    </DEPPageContainer>
  )
}

PTHistoryPage.navigationOptions = { title: 'PT History', palette: LightPalette }

const EmptyStateContainer = styled(View, ({ background }) => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: Spacing.l,
  backgroundColor: background.level1,
}))

function ScoreHistoryDisplay({ score }: { score: PTHistoryEntry }) {
  const dispatch = useDispatch()
  const { time, pass, total } = score
  const date = useLocalTime(() => formatDate(time, 'M/d/yyyy'))
  const title = `${date}: ${pass ? 'PASS' : 'FAIL'}`
  const points = `${getScoreDisplayString(total)}/100`
  const remove = () => dispatch(request(awaitingTrainingActions.DELETE_PT_SCORE, { score }))
  return (
    <CollapsibleItem
      accessibilityLabel="Collapsible Item"
      // On phones the label replaces the texts of the row.
      accessibilityValue={{ text: `${title}, ${points}` }}
      title={title}
      titleComponent={<Chip text={points} variant={pass ? 'positive' : 'negative'} />}
      onOptionsPressed={() =>
        showActionSheet({
          actions: [{ title: 'Delete Score', type: actionTypes.DESTRUCTIVE, action: remove }],
        })
      }
    >
      <View style={styles.row}>
        <Ring {...score} />
        <View style={styles.section}>
          <ScoreTitle accessibilityLabel="Stats Heading">STATS</ScoreTitle>
          {components.map(({ key, label, name }) => (
            <ScoreLine key={key} accessibilityLabel={`${name} Stat`}>
              {`${label}  ${score[key] ?? ''}`}
            </ScoreLine>
          ))}
        </View>
        <View style={styles.section}>
          <ScoreTitle accessibilityLabel="Points Heading">POINTS</ScoreTitle>
          {components.map(({ scoreKey, label, name, most }) => (
            <ScoreLine key={scoreKey} accessibilityLabel={`${name} Points`}>
              {`${label}  ${getScoreDisplayString(score[scoreKey])}/${most}`}
            </ScoreLine>
          ))}
        </View>
      </View>
    </CollapsibleItem>
  )
}

function Ring({ total = 0, pass }: PTHistoryEntry) {
  const { text } = useTheme()
  const [size, setSize] = useState(0)
  return (
    <View
      style={styles.ring}
      onLayout={({ nativeEvent: { layout } }) => setSize(Math.min(layout.width, layout.height))}
    >
      {size ? (
        <ProgressCircle
          size={size}
          strokeWidth={8}
          progress={total / 100}
          filledStrokeColor={pass ? text.positive : text.negative}
        >
          <ScoreTitle accessibilityLabel="Score Heading">SCORE</ScoreTitle>
          <ScoreLine accessibilityLabel="Total Score">
            {`${getScoreDisplayString(total)}/100`}
          </ScoreLine>
        </ProgressCircle>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: Spacing.s },
  ring: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  section: { flex: 1, gap: Spacing.xs },
})
