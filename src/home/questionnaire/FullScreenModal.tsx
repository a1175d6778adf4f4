/*
 * Frames its children as a full-screen sheet in the light palette, with a close button above them.
 * It holds no open or closed state: the back key and the button both just call `onClose`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CloseButton } from '#/components/dialogs/CloseButton'
import { FocusTrap } from '#/components/dialogs/FocusTrap'
import {
  FullScreenModalContainer,
  NonDismissibleCloseWrapper,
} from '#/components/dialogs/modalParts'
import { slideUp } from '#/components/dialogs/slideUp'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { SetAppStatusBar } from '#/components/navigation/statusBar'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

interface FullScreenModalProps {
  /**
   * Has to take the sheet off the screen itself, as the questionnaire does by going back.
   */
  onClose: () => void
  children: ReactNode
}

/** A sheet that slides up over the whole screen. */
export function FullScreenModal({ onClose, children }: FullScreenModalProps) {
  const { height } = useWindowDimensions()
  // Applied as padding inside the sheet, which keeps the close button and the content clear of the
  // notch and the home indicator.
  const { top, bottom } = useSafeAreaInsets()
  // Leaving with the back key thus stores the answers just as the close button does.
  useBackKey(onClose)
  return (
    <ThemeProvider palette={LightPalette}>
      <SetAppStatusBar theme="DARK" />
      <FocusTrap accessibilityLabel="Questionnaire" style={styles.fill}>
        <FullScreenModalContainer
          style={[{ paddingTop: top, paddingBottom: bottom }, slideUp(height)]}
        >
          <View style={styles.fill}>
            <NonDismissibleCloseWrapper>
              <CloseButton size={25} color={LightPalette.text.nonessential} onPress={onClose} />
            </NonDismissibleCloseWrapper>
            {children}
          </View>
        </FullScreenModalContainer>
      </FocusTrap>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
