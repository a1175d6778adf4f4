import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { Shield } from '#/components/base/Shield'
import { NavigationService } from '#/core/navigation/NavigationService'

/** As long as a screen takes to come or go, in milliseconds. */
const MOMENT = 400
/** No finger is back sooner, and the new screen is drawn first. */
const HEAD_START = 40
/** How far a finger strays between two taps. */
const REACH = 40

type Place = { left: number; top: number }

/**
 * Lets no tap through to what has come under the finger since the last one. Whoever taps twice means
 * what lay there at first.
 */
export function TapGuard({ children }: { children: ReactNode }) {
  const last = useRef<Place>(undefined)
  const [guarded, setGuarded] = useState<Place>()

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const raise = () => {
      setGuarded(last.current)
      last.current = undefined
      timer = setTimeout(() => setGuarded(undefined), MOMENT)
    }
    const end = NavigationService.navigationRef.addListener('state', () => {
      if (!last.current) return
      clearTimeout(timer)
      timer = setTimeout(raise, HEAD_START)
    })
    return () => {
      end()
      clearTimeout(timer)
    }
  }, [])

  function remember({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    last.current = { left: pageX - REACH, top: pageY - REACH }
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
  guard: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
})
