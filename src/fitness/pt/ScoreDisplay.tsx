import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { ProgressCircle } from '#/components/layout/ProgressCircle'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { components, getScoreDisplayString } from '#/fitness/pt/scores'
import { ScoreLine, ScoreTitle } from '#/fitness/pt/scoreTexts'
import { selectCurrentPTCalculatorScore } from '#/training/selectors'

const POINTS_WIDTH = 110

/** How far the total follows a large font of the device before it covers the ring. */
const MAX_FONT_SCALE = 1.2

/** The result of the last calculation, or zeros. */
export function ScoreDisplay() {
  const score = useSelector(selectCurrentPTCalculatorScore)
  const { text } = useTheme()
  const { width } = useWindowDimensions()
  return (
    <View style={styles.row}>
      <View style={styles.ring}>
        <ProgressCircle
          animate
          size={width - POINTS_WIDTH - 2 * Spacing.xl}
          progress={(score?.total ?? 0) / 100}
          filledStrokeColor={score?.pass ? text.positive : text.negative}
        >
          <ScoreTitle accessibilityLabel="Score Text">SCORE</ScoreTitle>
          <Text
            scale="xl"
            tone="contrast"
            weight="heading"
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            accessibilityLabel="Total Score"
          >
            {`${getScoreDisplayString(score?.total)}/100`}
          </Text>
        </ProgressCircle>
      </View>
      <View style={styles.points}>
        <ScoreTitle style={styles.title}>POINTS</ScoreTitle>
        {components.map(({ scoreKey, label, name, most }) => (
          <ScoreLine key={scoreKey} accessibilityLabel={`${name} Score`}>
            {`${label}  ${getScoreDisplayString(score?.[scoreKey])}/${most}`}
          </ScoreLine>
        ))}
        <ScoreTitle style={styles.title}>MIN SCORE</ScoreTitle>
        <ScoreLine accessibilityLabel="Min Score">75/100</ScoreLine>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.m },
  ring: { flex: 1, alignItems: 'center' },
  points: { gap: Spacing.xs, minWidth: POINTS_WIDTH, paddingRight: Spacing.s },
  title: { marginTop: Spacing.s },
})
