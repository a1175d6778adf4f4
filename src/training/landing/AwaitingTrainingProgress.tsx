import { View, type ViewProps } from 'react-native'
import { useDispatch } from 'react-redux'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { navigationActions } from '#/core/navigation/requests'
import type { RouteName } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { AngleRight } from '#/design/icons/AngleRight'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { pointsText } from '#/training/landing/points'

export const ProgressContainer = styled(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  padding: Spacing.m,
  backgroundColor: background.level0,
}))

export const ProgressTextContainer = styled(View, { flex: 1 })

const BAR_HEIGHT = 8

export const ProgressBarBackground = styled(View, ({ background }) => ({
  height: BAR_HEIGHT,
  backgroundColor: background.level1,
}))

type FillColor = 'action' | 'positive' | 'negative'

export const ProgressBarFill = styled<ViewProps, { color: FillColor }>(
  View,
  ({ background }, { color }) => ({ height: BAR_HEIGHT, backgroundColor: background[color] }),
)

/** The filled part of a bar, in whole percent. */
export const percentOf = (current = 0, total = 0) =>
  total > 0 ? Math.min(100, Math.floor((current * 100) / total)) : 0

type AwaitingTrainingProgressProps = {
  /** Undefined before the step is first done. */
  current?: number
  total: number
  /** What is counted. */
  label: string
  /** Where a press leads. */
  route?: RouteName
  /** Colors the bar. */
  pass?: boolean
  disabled?: boolean
}

/** A figure and a bar of how far the member is with something. */
export function AwaitingTrainingProgress({
  current,
  total,
  label,
  route,
  pass,
  disabled = false,
}: AwaitingTrainingProgressProps) {
  const dispatch = useDispatch()
  const { text } = useTheme()
  const figure = current === undefined ? 'NOT COMPLETED' : `${pointsText(current)}/${total}`
  const color = pass === undefined ? 'action' : pass ? 'positive' : 'negative'
  return (
    <Touchable
      accessibilityLabel={`${figure} ${label}`}
      activeOpacity={0.85}
      underlayColor={text.contrast}
      disabled={disabled}
      onPress={() => route && dispatch(request(navigationActions.NAVIGATE, { route }))}
    >
      <ProgressContainer>
        <ProgressTextContainer>
          <Text scale="l" tone="contrast" weight="heading">
            {figure}
          </Text>
          <Text scale="s">{label}</Text>
        </ProgressTextContainer>
        {!disabled && <AngleRight size={14} tone="nonessential" />}
      </ProgressContainer>
      <ProgressBarBackground>
        <ProgressBarFill color={color} style={{ width: `${percentOf(current, total)}%` }} />
      </ProgressBarBackground>
    </Touchable>
  )
}
