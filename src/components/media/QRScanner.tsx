import { NavigationContext } from '@react-navigation/core'
import { use, useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { Check } from '#/design/icons/Check'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'
import { CodeScanner } from '#/platform/CodeScanner'
import { lifecycle } from '#/platform/lifecycle'
import { permissions } from '#/platform/permissions'

type QRScannerProps = {
  /** Called once with the text of a code, until the user scans another. */
  onQRCodeScanned: (text: string) => void
}

/** The share of an upright window's width that the camera takes. */
const FRAME_SHARE = 0.8

/** Whether the screen around this is in view: others can cover it. */
function useIsInView() {
  const screen = use(NavigationContext)
  return useSyncExternalStore(
    (tell) => {
      const ends = [screen?.addListener('focus', tell), screen?.addListener('blur', tell)]
      return () => {
        for (const end of ends) end?.()
      }
    },
    () => screen?.isFocused() ?? true,
  )
}

/**
 * The camera's picture, until it contains a QR code. It requests the permission for the camera itself,
 * and turns the camera off while its screen is not in view.
 */
export function QRScanner({ onQRCodeScanned }: QRScannerProps) {
  const { width, height } = useWindowDimensions()
  const side = Math.min(width, height) * FRAME_SHARE
  const size = { width: side, height: side }
  const isInView = useIsInView()
  const [isAllowed, setAllowed] = useState(false)
  const [isScanned, setScanned] = useState(false)
  // The camera reads a code many times before the next drawing.
  const isReported = useRef(false)

  useEffect(() => {
    let isOver = false
    async function read(canAsk: boolean) {
      const known = await permissions.read('camera')
      const status = known === 'granted' || !canAsk ? known : await permissions.ask('camera')
      if (!isOver) setAllowed(status === 'granted')
    }
    read(true)
    // The user may come back from the settings.
    const stopWatching = lifecycle.watch((state) => {
      if (state === 'active') read(false)
    })
    return () => {
      isOver = true
      stopWatching()
    }
  }, [])

  function show(reported: boolean) {
    isReported.current = reported
    setScanned(reported)
  }
  if (!isAllowed) return <Text>Access to camera was denied</Text>
  return (
    <View style={styles.frame}>
      {isInView ? (
        <CodeScanner
          testID="qr-code-scanner"
          style={size}
          onCode={(text) => {
            if (isReported.current) return
            show(true)
            onQRCodeScanned(text)
          }}
        />
      ) : (
        <View style={size} />
      )}
      {isScanned && (
        <Touchable activeOpacity={1} style={styles.success} onPress={() => show(false)}>
          <Check size={64} color={DarkPalette.text.contrast} />
          <Text scale="l" style={styles.invitation}>
            Scan Another
          </Text>
        </Touchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: DarkPalette.background.level1,
    borderRadius: BorderRadius,
  },
  success: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(DarkPalette.background.positive, 0.8),
  },
  invitation: { marginTop: Spacing.m, color: DarkPalette.text.contrast },
})
