import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { ProgressBar } from '#/components/layout/ProgressBar'
import { navigationActions } from '#/core/navigation/requests'
import type { RouteName } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { AngleRight } from '#/design/icons/AngleRight'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'

type AwaitingTrainingProgressProps = {
  /** Missing when nothing was done yet, null as long as it isn't known. */
  current?: number | null
  /** 0 as long as it isn't known. */
  total: number
  /** What is counted. */
  label: string
  /** The screen that a press opens. Without it the row takes no presses, so that its parent can. */
  route?: RouteName
  /** Colours the bar as passed or failed. */
  pass?: boolean
  /** Leaves out the chevron. */
  disabled?: boolean
}

/** How far one has got with something: a figure over a thin bar. */
export function AwaitingTrainingProgress({
  current,
  total,
  label,
  route,
  pass,
  disabled = false,
}: AwaitingTrainingProgressProps) {
  const dispatch = useDispatch()
  const { background, text } = useTheme()
  const row = (
    <ProgressRow
      done={current ?? 0}
      total={total}
      hasChevron={!disabled}
      color={background[pass === undefined ? 'action' : pass ? 'positive' : 'negative']}
    >
      <Text scale="l" tone="contrast" weight="heading">
        {current === undefined ? 'NOT COMPLETED' : `${figureOf(current)}/${total || '–'}`}
      </Text>
      <Text scale="s" accessibilityLabel={label}>
        {label}
      </Text>
    </ProgressRow>
  )
  if (!route || disabled) return row
  return (
    <Touchable
      activeOpacity={0.85}
      underlayColor={text.contrast}
      onPress={() => dispatch(request(navigationActions.NAVIGATE, { route }))}
    >
      {row}
    </Touchable>
  )
}

const figureOf = (count: number | null) => (count === null ? '–' : Math.round(count * 10) / 10)

type ProgressRowProps = {
  done?: number
  total?: number
  hasChevron?: boolean
  /** The colour of the bar. */
  color?: string
  children: ReactNode
}

export function ProgressRow({
  done = 0,
  total = 0,
  hasChevron,
  color,
  children,
}: ProgressRowProps) {
  const { background } = useTheme()
  const percent = total > 0 ? Math.min(100, Math.floor((done * 100) / total)) : 0
  return (
    <View>
      <ProgressContainer>
        <View style={styles.texts}>{children}</View>
        {hasChevron ? <AngleRight size={14} tone="nonessential" /> : null}
      </ProgressContainer>
      <ProgressBar progress={percent} filledColor={color} unfilledColor={background.level1} />
    </View>
  )
}

const ProgressContainer = styled(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  padding: Spacing.m,
  backgroundColor: background.level0,
}))

const styles = StyleSheet.create({ texts: { flex: 1 } })
