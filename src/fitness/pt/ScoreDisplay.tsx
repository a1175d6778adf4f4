import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { ProgressCircle } from '#/components/layout/ProgressCircle'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { components, getScoreDisplayString } from '#/fitness/pt/scores'
import { selectCurrentPTCalculatorScore } from '#/training/selectors'

const POINTS_WIDTH = 110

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
          <Text scale="s" tone="contrast" weight="heading" accessibilityLabel="Score Text">
            SCORE
          </Text>
          <Text scale="xl" tone="contrast" weight="heading" accessibilityLabel="Total Score">
            {`${getScoreDisplayString(score?.total)}/100`}
          </Text>
        </ProgressCircle>
      </View>
      <View style={styles.points}>
        <Title>POINTS</Title>
        {components.map(({ scoreKey, label, name, most }) => (
          <Line key={scoreKey} name={`${name} Score`}>
            {`${label}  ${getScoreDisplayString(score?.[scoreKey])}/${most}`}
          </Line>
        ))}
        <Title>MIN SCORE</Title>
        <Line name="Min Score">75/100</Line>
      </View>
    </View>
  )
}

const Title = ({ children }: { children: string }) => (
  <Text scale="s" tone="contrast" weight="heading" style={styles.title}>
    {children}
  </Text>
)

const Line = ({ name, children }: { name: string; children: string }) => (
  <Text scale="s" weight="subheading" accessibilityLabel={name}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.m },
  ring: { flex: 1, alignItems: 'center' },
  points: { gap: Spacing.xs, width: POINTS_WIDTH },
  title: { marginTop: Spacing.s },
})
