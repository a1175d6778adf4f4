import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { FocusTrap } from '#/components/dialogs/FocusTrap'
import { slideUp } from '#/components/dialogs/slideUp'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { Divider } from '#/components/lists/Divider'
import { PanelBullet, panelIconStyles } from '#/components/panels/Panel'
import { formatDate } from '#/core/dates/dates'
import { now } from '#/core/time'
import { Departure } from '#/design/icons/Departure'
import { DarkPalette, LightPalette, withOpacity } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { getDaysUntilTraining, shouldCountdownRender } from '#/home/countdown/countdown'
import type { LifecycleState } from '#/platform/lifecycle'
import { MovingView } from '#/platform/motion'
import { loggedInUserSelector, loggedInUserTrainingStartDateSelector } from '#/profile/selectors'

interface BmtCountdownCardProps {
  appState: LifecycleState
  dismissedAt: number | null
  onDismiss: () => void
}

/** Counts the days for members who wait for training, whenever they open the app. */
export function BmtCountdownCard({ appState, dismissedAt, onDismiss }: BmtCountdownCardProps) {
  const start = useSelector(loggedInUserTrainingStartDateSelector)
  const roles = useSelector(loggedInUserSelector)?.roles
  const [days, setDays] = useState<number | null>(null)

  const update = useEffectEvent(() => {
    const time = now()
    const left = getDaysUntilTraining(start, time)
    setDays(shouldCountdownRender(left, roles, dismissedAt, time) ? left : null)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new date is counted from at once
  useEffect(() => {
    if (appState === 'active') update()
  }, [appState, start])

  if (days === null || !start) return null
  return (
    <Countdown
      days={days}
      start={start}
      onDismiss={() => {
        setDays(null)
        onDismiss()
      }}
    />
  )
}

interface CountdownProps {
  days: number
  start: string
  onDismiss: () => void
}

function Countdown({ days, start, onDismiss }: CountdownProps) {
  const { height } = useWindowDimensions()
  useBackKey(onDismiss)
  return (
    <ThemeProvider palette={LightPalette}>
      <FocusTrap accessibilityLabel="Days until BMT" style={styles.cover}>
        <MovingView style={[styles.panel, slideUp(height)]}>
          <View style={styles.number}>
            <Heading style={styles.days}>{String(days)}</Heading>
          </View>
          <Heading style={styles.heading}>Days until BMT</Heading>
          <View style={styles.departure}>
            <Divider />
            <PanelBullet>
              <Departure size={36} style={panelIconStyles} />
              <Text>{`Departing ${formatDate(start, 'MMMM d, yyyy')}`}</Text>
            </PanelBullet>
          </View>
          <View style={styles.footer}>
            <ThemeProvider palette={DarkPalette}>
              <Button onPress={onDismiss}>Dismiss</Button>
            </ThemeProvider>
          </View>
        </MovingView>
      </FocusTrap>
    </ThemeProvider>
  )
}

const { accent, level0 } = LightPalette.background

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'flex-end',
    backgroundColor: withOpacity(accent, 0.5),
  },
  panel: { alignItems: 'center', backgroundColor: level0 },
  number: {
    minWidth: 170,
    marginTop: -Spacing.xl,
    borderRadius: 24,
    backgroundColor: level0,
  },
  days: { fontSize: 100, textAlign: 'center', letterSpacing: 2 },
  heading: { textAlign: 'center', letterSpacing: 2 },
  departure: { width: '100%', paddingTop: Spacing.m },
  footer: {
    width: '100%',
    paddingVertical: Spacing.xl,
    paddingHorizontal: Spacing.m,
    backgroundColor: accent,
  },
})
