import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Spinner } from '#/components/base/Spinner'
import type { ThemedRefreshControlProps } from '#/components/lists/ThemedRefreshControl'
import { watchPull } from '#/components/lists/watchPull'
import { useTheme } from '#/design/theme'
import { Accessibility, Shadows, Spacing } from '#/design/tokens'

/**
 * The toolkit's control does nothing in a browser. This one stands around the list, is pulled by
 * touch or by scrolling on at the end, and has a button that appears when a keyboard reaches it.
 */
export function ThemedRefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: ThemedRefreshControlProps) {
  const view = useRef<ComponentRef<typeof View>>(null)
  const [pull, setPull] = useState(0)
  const [reached, setReached] = useState(false)
  const { background } = useTheme()
  const { transform, ...layout } = StyleSheet.flatten(style) ?? {}
  // Such a list begins at the bottom, and that is the end that is pulled.
  const inverted = transform === 'scaleY(-1)'
  const edge = inverted ? 'bottom' : 'top'

  const refresh = useEffectEvent(() => {
    if (enabled && !refreshing) onRefresh?.()
  })
  useEffect(() => {
    // In a browser a view is its element.
    const frame = view.current as unknown as HTMLElement
    return watchPull(frame, { inverted, onPull: setPull, onRefresh: () => refresh() })
  }, [inverted])
  const canPull = enabled && onRefresh && !refreshing
  const shown = refreshing ? 1 : canPull ? pull : 0
  return (
    <View ref={view} style={[layout, styles.frame]}>
      {canPull && (
        <Button
          width="auto"
          onPress={() => refresh()}
          onFocus={() => setReached(true)}
          onBlur={() => setReached(false)}
          style={[styles.button, { [edge]: progressViewOffset }, !reached && styles.unseen]}
        >
          Refresh
        </Button>
      )}
      {children}
      {shown > 0 && (
        <View
          pointerEvents="none"
          style={[
            styles.indicator,
            { [edge]: progressViewOffset + Spacing.m, opacity: shown },
            { backgroundColor: background.level0 },
          ]}
        >
          <Spinner
            accessibilityLabel="Refreshing"
            animating={refreshing}
            hidesWhenStopped={false}
            color={background.action}
          />
        </View>
      )}
    </View>
  )
}

const { minWidth: SIZE } = Accessibility

const styles = StyleSheet.create({
  frame: { padding: 0, margin: 0 },
  button: { position: 'absolute', zIndex: 3, alignSelf: 'center', paddingHorizontal: Spacing.m },
  unseen: { opacity: 0, pointerEvents: 'none' },
  indicator: {
    ...Shadows.blockMid,
    position: 'absolute',
    zIndex: 3,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
  },
})
