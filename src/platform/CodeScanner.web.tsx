import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { CodeScannerProps } from '#/platform/CodeScanner'
import { simulatedPhone } from '#/platform/simulatedPhone'

/** Scans codes with the camera until the returned function is called. */
const startCamera = async (player: HTMLVideoElement, onCode: (text: string) => void) => {
  const { frameLoop, QRCanvas, rearCamera } = await import('qr/dom.js')
  const camera = await rearCamera(player)
  const canvas = new QRCanvas()
  const endLoop = frameLoop(async () => {
    const found = await camera.readFrame(canvas)
    if (typeof found === 'string') onCode(found)
  }, player)
  return () => {
    endLoop()
    camera.stop()
  }
}

export function CodeScanner({ onCode, ...view }: CodeScannerProps) {
  const player = useRef<HTMLVideoElement>(null)
  const [hasCamera, setHasCamera] = useState(true)
  const report = useEffectEvent(onCode)

  useEffect(
    () =>
      simulatedPhone.watch((event) => {
        if (event.kind === 'scan') report(event.text)
      }),
    [],
  )

  useEffect(() => {
    if (!player.current) return
    const starting = startCamera(player.current, (text) => report(text))
    starting.catch(() => setHasCamera(false))
    return () => {
      starting.then((stop) => stop()).catch(() => undefined)
    }
  }, [])

  return (
    <View {...view} style={[styles.view, view.style]}>
      <video ref={player} muted playsInline style={video} />
      {hasCamera || <Text style={styles.text}>This browser has no camera to show.</Text>}
    </View>
  )
}

const video = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
  text: { color: 'white', padding: 16, textAlign: 'center' },
})
