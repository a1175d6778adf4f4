import { CameraView } from 'expo-camera'
import type { ViewProps } from 'react-native'

export interface CodeScannerProps extends Pick<ViewProps, 'style' | 'testID'> {
  /** Called with the text of a QR code, repeatedly while the camera sees it. */
  onCode(text: string): void
}

/** What the camera sees. The permission for it must have been given. */
export function CodeScanner({ onCode, ...view }: CodeScannerProps) {
  return (
    <CameraView
      {...view}
      ratio="1:1"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
    />
  )
}
