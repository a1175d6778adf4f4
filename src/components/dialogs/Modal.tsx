import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CloseButton } from '#/components/dialogs/CloseButton'
import { FocusTrap } from '#/components/dialogs/FocusTrap'
import { ModalContainer } from '#/components/dialogs/modalParts'
import { useBackKey } from '#/components/dialogs/useBackKey'
import { DarkPalette } from '#/design/palettes'

type ModalProps = {
  /** What a screen reader calls the dialog. */
  accessibilityLabel?: string
  children?: ReactNode
  onClose: () => void
  /** The close button and the content are at the bottom instead of the top. */
  bottomAligned?: boolean
}

/** Content over the whole dimmed screen, with a close button of its own. */
export function Modal({
  accessibilityLabel = 'Dialog',
  children,
  onClose,
  bottomAligned,
}: ModalProps) {
  const { top } = useSafeAreaInsets()
  useBackKey(onClose)
  return (
    <FocusTrap accessibilityLabel={accessibilityLabel} style={styles.fill}>
      <ModalContainer bottomAligned={bottomAligned}>
        <View style={[styles.closeButton, { paddingTop: top }]}>
          <CloseButton
            testID="ModalClose"
            size={20}
            color={DarkPalette.text.contrast}
            onPress={onClose}
          />
        </View>
        {children}
      </ModalContainer>
    </FocusTrap>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  closeButton: { flexDirection: 'row', justifyContent: 'flex-end' },
})
