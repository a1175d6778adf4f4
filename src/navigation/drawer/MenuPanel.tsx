/*
 * Shows the side menu over the app and keeps it mounted while it slides out. The parent owns
 * `isOpen`, and two states follow it: `isInView` lasts from the opening to the end of the slide
 * out, and `isPrerendered` begins when the app is idle. So the menu goes from absent to hidden,
 * visible, sliding out and absent again, after which the next one is prerendered.
 */
import { Activity, Suspense, useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ErrorBoundary } from '#/components/layout/ErrorBoundary'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { whenIdle } from '#/core/utils/whenIdle'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { animation, MovingView, transition } from '#/platform/motion'

/**
 * The styles and the timer share this value: a shorter timer would unmount the menu in the middle
 * of its slide.
 */
const DURATION_MS = 250

const SideMenu = lazyComponent(async () => (await import('#/navigation/drawer/SideMenu')).SideMenu)

/**
 * The side menu, which slides in over the tabs. It is prerendered when the app is idle, hidden, so that
 * it doesn't delay the start. Each opening mounts a new one, which is scrolled to its top.
 */
export function MenuPanel({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const [isInView, setIsInView] = useState(isOpen)
  const [isPrerendered, setIsPrerendered] = useState(false)
  // Set while rendering, so React renders again at once and never commits an open menu that is
  // still hidden.
  if (isOpen && !isInView) setIsInView(true)
  useEffect(() => {
    // The result of `whenIdle` serves as the cleanup, which runs if the menu is opened before the
    // app was idle.
    if (!isInView) return whenIdle(() => setIsPrerendered(true))
    if (isOpen) return
    // Opening again within the 250 ms clears this timer, and the same menu slides back in.
    const timer = setTimeout(() => {
      setIsInView(false)
      // Reset along with `isInView`, or the old menu would stay mounted, hidden, with its scroll
      // position. The effect then runs again and waits for the next idle moment.
      setIsPrerendered(false)
    }, DURATION_MS)
    return () => clearTimeout(timer)
  }, [isOpen, isInView])

  if (!isInView && !isPrerendered) return null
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
            <Suspense>
              <SideMenu onClose={onClose} />
            </Suspense>
          </ErrorBoundary>
        </MovingView>
      </View>
    </Activity>
  )
}

/**
 * These two are both the start of the way in and the end of the way out, so the menu leaves as it
 * came.
 */
const clear = { opacity: 0 } as const
const away = { transform: [{ translateX: '-100%' }] } as const

/**
 * The base styles describe the open menu. It needs an animation to enter, since a transition has
 * no earlier value to start from in a view just mounted; the transition serves the way out.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlay: {
    ...StyleSheet.absoluteFill,
    opacity: 1,
    backgroundColor: DarkPalette.background.overlay,
    ...transition({ duration: DURATION_MS }),
    ...animation({ from: clear }, { duration: DURATION_MS }),
  },
  panel: {
    width: '80%',
    height: '100%',
    transform: [{ translateX: '0%' }],
    backgroundColor: withOpacity(DarkPalette.background.cover, 1),
    ...transition({ duration: DURATION_MS }),
    ...animation({ from: away }, { duration: DURATION_MS }),
  },
})
