import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  GestureDetector,
  useCompetingGestures,
  usePanGesture,
  useTapGesture,
} from 'react-native-gesture-handler'
import {
  moveThumb,
  nearestThumb,
  type SliderScale,
  valueAfterKey,
} from '#/components/form/sliderValues'
import { SidewaysDragArea } from '#/components/layout/SidewaysDragArea'
import { useTheme } from '#/design/theme'
import { Accessibility } from '#/design/tokens'

export type SliderProps = Partial<SliderScale> & {
  /** One value for each thumb, in ascending order. */
  values: readonly number[]
  /** The accessible name of each thumb. */
  thumbLabels: readonly string[]
  /** A value as screen readers read it; the bare number when absent. */
  describeValue?: (value: number) => string
  disabled?: boolean
  /** The thumbs and the chosen stretch of the track. */
  color?: string
  /** Called for every step that a thumb moves. */
  onValuesChange?: (values: number[]) => void
  /** Called when a thumb is released, and after every key press. */
  onSlidingComplete?: (values: number[]) => void
}

/** The thumb that is held, the value that it had, and where all thumbs are now. */
type Drag = { thumb: number; from: number; values: readonly number[] }

const THUMB = 24
const TRACK = 4
/** How far a finger moves sideways before a thumb follows it; until then the page may scroll. */
const SLOP = 5

/**
 * A track with one thumb or two. Each thumb is a slider of its own for keyboards and screen readers,
 * which no kept package offers for phones and browsers alike.
 */
export function Slider({
  values,
  thumbLabels,
  describeValue = String,
  minimumValue = 0,
  maximumValue = 1,
  step = 1,
  disabled = false,
  color,
  onValuesChange,
  onSlidingComplete,
}: SliderProps) {
  const { background, text } = useTheme()
  const scale = { minimumValue, maximumValue, step }
  const range = maximumValue - minimumValue
  const width = useRef(1)
  const drag = useRef<Drag>(undefined)
  // While a finger is down, the thumbs follow it even when the owner stores only the end.
  const [dragged, setDragged] = useState<readonly number[]>()
  const shown = dragged ?? values

  const distance = (x: number) => (x / width.current) * range
  const valueAt = (x: number) => minimumValue + distance(x - THUMB / 2)

  const grab = (x: number, movement: number): Drag => {
    const thumb = nearestThumb(values, valueAt(x), movement)
    return { thumb, from: values[thumb] ?? minimumValue, values }
  }

  const moveTo = (value: number, { thumb, values: before, from }: Drag) => {
    const next = moveThumb(before, thumb, value, scale)
    drag.current = { thumb, from, values: next }
    if (next[thumb] === before[thumb]) return
    setDragged(next)
    onValuesChange?.(next)
  }

  const release = () => {
    const moved = drag.current?.values
    drag.current = undefined
    setDragged(undefined)
    if (moved) onSlidingComplete?.([...moved])
  }

  const pan = usePanGesture({
    enabled: !disabled,
    disableReanimated: true,
    activeOffsetX: [-SLOP, SLOP],
    failOffsetY: [-2 * SLOP, 2 * SLOP],
    onUpdate({ x, translationX }) {
      if (translationX === 0) return
      const held = drag.current ?? grab(x - translationX, translationX)
      moveTo(held.from + distance(translationX), held)
    },
    onDeactivate: release,
  })
  const tap = useTapGesture({
    enabled: !disabled,
    disableReanimated: true,
    onActivate({ x }) {
      moveTo(valueAt(x), grab(x, valueAt(x) - (values[0] ?? minimumValue)))
      release()
    },
  })
  const gesture = useCompetingGestures(pan, tap)

  const change = (thumb: number, to: number) => {
    moveTo(to, { thumb, from: to, values })
    release()
  }

  const share = (value: number) => (range > 0 ? ((value - minimumValue) / range) * 100 : 0)
  const shares = shown.map(share)
  const [first = 0, last = first] = shares
  const [left, right] = shares.length > 1 ? [first, last] : [0, first]

  const thumbColor = disabled ? background.level2 : (color ?? text.action)
  const trackColor = disabled ? text.nonessential : background.level2
  const chosenColor = disabled ? undefined : (color ?? text.action)
  return (
    <SidewaysDragArea>
      <GestureDetector gesture={gesture}>
        <View style={styles.area}>
          <View
            onLayout={({ nativeEvent }) => {
              width.current = nativeEvent.layout.width || 1
            }}
            style={[styles.track, { backgroundColor: trackColor }]}
          >
            <View
              style={[
                styles.chosen,
                { left: `${left}%`, width: `${right - left}%`, backgroundColor: chosenColor },
              ]}
            />
            {shown.map((value, thumb) => (
              <View
                key={thumbLabels[thumb]}
                accessible
                // iPhones would not adjust a `role="slider"`.
                accessibilityRole="adjustable"
                tabIndex={disabled ? -1 : 0}
                accessibilityLabel={thumbLabels[thumb]}
                aria-disabled={disabled}
                aria-valuemin={shown[thumb - 1] ?? minimumValue}
                aria-valuemax={shown[thumb + 1] ?? maximumValue}
                aria-valuenow={value}
                aria-valuetext={describeValue(value)}
                accessibilityActions={disabled ? [] : actions}
                onAccessibilityAction={({ nativeEvent: { actionName } }) => {
                  // VoiceOver also adjusts a slider that offers no actions.
                  if (!disabled)
                    change(thumb, actionName === 'increment' ? value + step : value - step)
                }}
                onKeyDown={(event) => {
                  const to = valueAfterKey(event.nativeEvent.key, value, scale)
                  if (to === undefined || disabled) return
                  // Arrows would scroll the page as well.
                  event.preventDefault()
                  change(thumb, to)
                }}
                style={[
                  styles.thumb,
                  { left: `${shares[thumb] ?? 0}%`, backgroundColor: thumbColor },
                ]}
              />
            ))}
          </View>
        </View>
      </GestureDetector>
    </SidewaysDragArea>
  )
}

const actions = [{ name: 'increment' }, { name: 'decrement' }]

const styles = StyleSheet.create({
  area: {
    justifyContent: 'center',
    minHeight: Accessibility.minHeight,
    paddingHorizontal: THUMB / 2,
  },
  track: { height: TRACK, borderRadius: TRACK / 2 },
  chosen: { position: 'absolute', height: TRACK, borderRadius: TRACK / 2 },
  thumb: {
    position: 'absolute',
    top: (TRACK - THUMB) / 2,
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
  },
})
