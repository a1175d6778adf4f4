import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { useTakeFocus } from '#/components/dialogs/useTakeFocus'
import { useOpening } from '#/components/layout/useOpening'
import { useDarkStatusBar } from '#/components/navigation/statusBar'
import { ContentPanel, type ContentPanelProps } from '#/components/panels/ContentPanel'
import { whenIdle } from '#/core/utils/whenIdle'
import { useTheme } from '#/design/theme'
import { keyboard } from '#/platform/keyboard'

/** The keys under which pages keep whether their tray is open. Any change of screen closes them. */
export const MANAGE_GROUPS_PANEL_OPEN = 'manageGroupsPanelOpen'
export const NEW_MESSAGE_PANEL_OPEN = 'newMessagePanelOpen'
export const REFERRAL_LOG_FILTERS_OPEN = 'referralLogFiltersOpen'

interface SettingsPanelProps extends ContentPanelProps {
  /** Given to trays that fill the screen: it begins below the phone's status bar. */
  header?: ReactNode
  open?: boolean
  /** What the back key does while the tray is open. By default it leaves the page. */
  onClose?: () => void
}

/**
 * A tray that slides up over its page. The page opens and closes it; closed, its content keeps its
 * state but nobody can see, read or reach it. It is first rendered when the app is idle.
 */
export function SettingsPanel({ open = false, onClose, header, ...rest }: SettingsPanelProps) {
  const { height } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const { cover } = useTheme().background
  const { opening, present } = useOpening(open)
  const [isMounted, setIsMounted] = useState(present)
  if (present && !isMounted) setIsMounted(true)
  useEffect(() => whenIdle(() => setIsMounted(true)), [])
  const tray = useRef<ComponentRef<typeof View>>(null)
  useTakeFocus(tray, open)
  useDarkStatusBar(open && Boolean(header))
  // A field of the page below would keep its keyboard over the tray.
  useEffect(() => {
    if (open) keyboard.dismiss()
  }, [open])

  const fade = useAnimatedStyle(() => ({ opacity: opening.get() }))
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - opening.get()) * height }],
  }))
  return (
    <View
      ref={tray}
      tabIndex={-1}
      pointerEvents="box-none"
      style={[styles.layer, !present && styles.closed]}
    >
      {open && onClose && <BackKey onPress={onClose} />}
      <Animated.View pointerEvents="none" style={[styles.fill, { backgroundColor: cover }, fade]} />
      <Animated.View style={[styles.fill, slide]}>
        {isMounted && (
          <ContentPanel
            {...rest}
            header={header && <View style={[styles.header, { paddingTop: top }]}>{header}</View>}
          />
        )}
      </Animated.View>
    </View>
  )
}

function BackKey({ onPress }: { onPress: () => void }) {
  useBackKey(onPress)
  return null
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 99, overflow: 'hidden' },
  closed: { display: 'none' },
  fill: { position: 'absolute', inset: 0 },
  header: { width: '100%' },
})
