/*
 * Lays out a bottom sheet with a centred title and text, optional content and a row of buttons, in
 * the light palette whatever surrounds it. Closing the sheet dispatches goBack, so it is left
 * through navigation and not through a flag of its own. The buttons come from the caller, and
 * QuietButton is a ready-made one for the less prominent choice.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch } from 'react-redux'
import { Text } from '#/components/base/Text'
import { Modal } from '#/components/dialogs/Modal'
import { goBack } from '#/core/navigation/requests'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import {
  DEPButton,
  WorkoutModalButtonWrapper,
  WorkoutModalContainer,
  WorkoutModalHeaderContainer,
  WorkoutModalSubheader,
} from '#/training/kit/containers'

type WorkoutModalProps = {
  /**
   * Shown as the heading and also used as the accessibility label of the whole sheet.
   */
  title: string
  text: string
  /** Between the texts and the buttons. */
  children?: ReactNode
  /**
   * No handler is attached to these here, so what a press does, leaving the sheet included, is up
   * to the caller.
   */
  buttons: ReactNode
}

/** The sheet that asks how to go on with a workout. Closed, it leaves everything as it is. */
export function WorkoutModal({ title, text, children, buttons }: WorkoutModalProps) {
  const dispatch = useDispatch()
  // The buttons keep at least 32 below them, or 16 more than the inset where that is larger: an
  // inset of 0 gives 32, one of 34 gives 50.
  const { bottom } = useSafeAreaInsets()
  return (
    <Modal bottomAligned accessibilityLabel={title} onClose={() => dispatch(goBack())}>
      <ThemeProvider palette={LightPalette}>
        <WorkoutModalContainer>
          <WorkoutModalHeaderContainer>
            <Text scale="xl" tone="contrast" weight="heading" style={styles.centred}>
              {title}
            </Text>
            <WorkoutModalSubheader>
              <Text scale="s" style={styles.centred}>
                {text}
              </Text>
            </WorkoutModalSubheader>
          </WorkoutModalHeaderContainer>
          {children}
          <WorkoutModalButtonWrapper
            style={{ paddingBottom: Math.max(Spacing.xl, bottom + Spacing.m) }}
          >
            {buttons}
          </WorkoutModalButtonWrapper>
        </WorkoutModalContainer>
      </ThemeProvider>
    </Modal>
  )
}

/**
 * Leaves out the look on purpose of QuietButton's fixed settings: a caller can set only the label,
 * as plain text, and the press handler.
 */
type ModalButtonProps = { children: string; onPress: () => void }

/** The secondary button of a sheet. */
export const QuietButton = (props: ModalButtonProps) => (
  <DEPButton appearance="rectangle" variant="ghost-bold" tone="subtle" {...props} />
)

const styles = StyleSheet.create({ centred: { textAlign: 'center' } })
