import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { Shield } from '#/components/base/Shield'
import { NavigationService } from '#/core/navigation/NavigationService'
import { reporter } from '#/core/reporting/reporter'
import { DOUBLE_TAP_MS } from '#/core/time'

/** No second tap follows sooner, so the new screen can render first. */
const RENDER_DELAY_MS = 40
/** How far apart the two taps of a double tap may be. */
const TAP_RADIUS = 40

type Place = { left: number; top: number }

/**
 * Blocks the second tap of a double tap when the first has changed the screen: it would press whatever
 * the new screen has at that place. Also records all taps for error reports.
 */
export function TapGuard({ children }: { children: ReactNode }) {
  const last = useRef<Place>(undefined)
  const [guarded, setGuarded] = useState<Place>()

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const raise = (place: Place) => {
      setGuarded(place)
      timer = setTimeout(() => setGuarded(undefined), DOUBLE_TAP_MS)
    }
    const end = NavigationService.navigationRef.addListener('state', () => {
      // Read before the delay: the guard would cover a button of the new screen while it is being pressed.
      const place = last.current
      if (!place) return
      last.current = undefined
      clearTimeout(timer)
      timer = setTimeout(() => raise(place), RENDER_DELAY_MS)
    })
    return () => {
      end()
      clearTimeout(timer)
    }
  }, [])

  function remember({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    last.current = { left: pageX - TAP_RADIUS, top: pageY - TAP_RADIUS }
    reporter.recordTouch(pageX, pageY)
    return false
  }
  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={remember}>
      {children}
      {guarded ? <Shield style={[styles.guard, guarded]} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  guard: { position: 'absolute', width: 2 * TAP_RADIUS, height: 2 * TAP_RADIUS },
})
