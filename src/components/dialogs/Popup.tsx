import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { FocusTrap } from '#/components/dialogs/FocusTrap'
import { FieldScrollView } from '#/components/layout/FieldScrollView'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import { Spacing } from '#/design/tokens'

type PopupProps = {
  title: string
  text?: string
  buttons: readonly { text: string; onPress: () => void }[]
  isVisible?: boolean
  /** Shown below the text, such as an input. */
  children?: ReactNode
}

/** A small dialog in the middle of a page. It goes when the page stops showing it. */
export function Popup({ title, text, buttons, isVisible, children }: PopupProps) {
  if (!isVisible) return null
  const hasBody = Boolean(text || children)
  return (
    <PopupWrapper accessibilityLabel={title}>
      <KeyboardAvoider style={styles.room}>
        <PopupContentContainer>
          <PopupTitleContainer underlined={hasBody}>
            <PopupTitle tone="action" weight="heading" accessibilityRole="header">
              {title}
            </PopupTitle>
          </PopupTitleContainer>
          {hasBody ? (
            <FieldScrollView style={styles.body} contentContainerStyle={styles.centred}>
              {text ? <Text scale="s">{text}</Text> : null}
              {children}
            </FieldScrollView>
          ) : null}
        </PopupContentContainer>
        <PopupButtonContainer>
          {buttons.map((button, index) => (
            <PopupButton
              key={button.text}
              first={index === 0}
              variant="ghost-bold"
              onPress={button.onPress}
            >
              {button.text}
            </PopupButton>
          ))}
        </PopupButtonContainer>
      </KeyboardAvoider>
    </PopupWrapper>
  )
}

const CORNERS = 6

const PopupWrapper = styled(FocusTrap, {
  position: 'absolute',
  inset: 0,
  zIndex: 10,
  padding: Spacing.m,
  backgroundColor: 'rgba(0, 0, 0, 0.5)',
})

const PopupContentContainer = styled(View, (palette) => ({
  flexShrink: 1,
  width: '100%',
  marginBottom: Spacing.s,
  padding: Spacing.m,
  borderRadius: CORNERS,
  backgroundColor: palette.background.level0,
}))

const PopupTitleContainer = styled(View, (palette, { underlined }: { underlined: boolean }) =>
  underlined
    ? {
        marginBottom: Spacing.m,
        paddingBottom: Spacing.m,
        borderBottomWidth: 1,
        borderBottomColor: palette.background.accent,
      }
    : {},
)

const PopupTitle = styled(Text, {
  textAlign: 'center',
  textTransform: 'uppercase',
  letterSpacing: 0.5,
})

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'center' },
  // The buttons stay in sight below a long text.
  body: { flexGrow: 0 },
  centred: { alignItems: 'center' },
})

const PopupButtonContainer = styled(View, (palette) => ({
  flexDirection: 'row',
  overflow: 'hidden',
  borderRadius: CORNERS,
  backgroundColor: palette.background.level0,
}))

const PopupButton = styled(Button, (palette, { first }: { first: boolean }) => ({
  flex: 1,
  borderRadius: 0,
  borderLeftWidth: first ? 0 : 1,
  borderLeftColor: palette.background.accent,
}))
