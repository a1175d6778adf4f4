import { Activity, useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ErrorBoundary } from '#/components/layout/ErrorBoundary'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { whenIdle } from '#/core/utils/whenIdle'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { SideMenu } from '#/navigation/drawer/SideMenu'
import { animation, MovingView, transition } from '#/platform/motion'

const duration = 250

/**
 * The side menu, which slides in over the tabs. Nobody who starts the app waits for it: it is drawn in
 * the first quiet moment, out of sight until it opens. Each opening begins with a new one, at its top.
 */
export function MenuPanel({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const [isInView, setIsInView] = useState(isOpen)
  const [isDrawn, setIsDrawn] = useState(false)
  if (isOpen && !isInView) setIsInView(true)
  useEffect(() => {
    if (!isInView) return whenIdle(() => setIsDrawn(true))
    if (isOpen) return
    const timer = setTimeout(() => {
      setIsInView(false)
      setIsDrawn(false)
    }, duration)
    return () => clearTimeout(timer)
  }, [isOpen, isInView])

  if (!isInView && !isDrawn) return null
  return (
    <Activity mode={isInView ? 'visible' : 'hidden'}>
      <View {...accessibilityElementsHidden(!isOpen)} style={StyleSheet.absoluteFill}>
        <MovingView style={[styles.overlay, !isOpen && clear]}>
          <Pressable
            role="button"
            accessibilityLabel="Dismiss menu"
            onPress={onClose}
            style={styles.fill}
          />
        </MovingView>
        <MovingView style={[styles.panel, !isOpen && away]}>
          <ErrorBoundary onLeave={onClose}>
            <SideMenu onClose={onClose} />
          </ErrorBoundary>
        </MovingView>
      </View>
    </Activity>
  )
}

const clear = { opacity: 0 } as const
const away = { transform: [{ translateX: '-100%' }] } as const

const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlay: {
    ...StyleSheet.absoluteFill,
    opacity: 1,
    backgroundColor: DarkPalette.background.overlay,
    ...transition({ duration }),
    ...animation({ from: clear }, { duration }),
  },
  panel: {
    width: '80%',
    height: '100%',
    transform: [{ translateX: '0%' }],
    backgroundColor: withOpacity(DarkPalette.background.cover, 1),
    ...transition({ duration }),
    ...animation({ from: away }, { duration }),
  },
})
