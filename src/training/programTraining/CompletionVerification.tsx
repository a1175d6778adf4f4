/*
 * Lays a sheet over the page that asks for a full name before a training counts as completed. The
 * typed name stays in this component: it is only checked for being blank, and the owner learns no
 * more than true or false. Every way out goes through cancel or verify, which put the keyboard
 * away before anything else. The sheet doesn't remove itself, so the owner has to stop rendering
 * it once it has been answered.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { SlideInDown } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from '#/components/base/Button'
import { Margin } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Overlay } from '#/components/dialogs/Overlay'
import { NAME } from '#/components/form/textProps'
import { FieldScrollView } from '#/components/layout/FieldScrollView'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import { Close } from '#/design/icons/Close'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { FontFamilies, FontSizes, IconSizes, Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'
import { TextInput } from '#/platform/TextInput'

/**
 * Called with true only after a name was entered, and with false for every way of closing the
 * sheet. A refused attempt doesn't call it at all.
 */
type CompletionVerificationProps = { onComplete: (isVerified: boolean) => void }

/** A sheet on which members confirm with their name that they have done all of a training. */
export function CompletionVerification({ onComplete }: CompletionVerificationProps) {
  // The inset is added to the padding at the end of the sheet, so that the last button stays clear
  // of the system's bottom bar. An inset of 34 makes the padding 34 larger than Spacing.l.
  const { bottom } = useSafeAreaInsets()
  const [name, setName] = useState('')
  // Set by a failed attempt and not by an empty field as such, so the field isn't marked as wrong
  // when the sheet has just opened.
  const [isNameMissing, setIsNameMissing] = useState(false)

  // Shared by the close icon, the Cancel button and the overlay's own closing, so the owner can't
  // tell them apart and needn't.
  function cancel() {
    keyboard.dismiss()
    onComplete(false)
  }

  function verify() {
    keyboard.dismiss()
    // Trimming makes a name of spaces count as none: '   ' becomes '', which is falsy, so the
    // field is marked and the sheet stays open. The trimmed text is used for this test alone; the
    // field keeps what was typed.
    if (name.trim()) onComplete(true)
    else setIsNameMissing(true)
  }

  return (
    <Overlay label="Verification of completion" onClose={cancel}>
      <ThemeProvider palette={LightPalette}>
        <KeyboardAvoider style={styles.backdrop}>
          <Animated.View entering={SlideInDown} style={styles.place}>
            <Sheet contentContainerStyle={{ paddingBottom: bottom + Spacing.l }} showsEnd>
              <Button
                variant="ghost"
                appearance="rectangle"
                width={48}
                height={48}
                accessibilityLabel="Close"
                style={styles.close}
                onPress={cancel}
              >
                <Close size={IconSizes.m} tone="contrast" />
              </Button>
              <Text
                accessibilityRole="header"
                tone="contrast"
                weight="heading"
                scale="l"
                style={Margin.horizontal.m}
              >
                Verification of completion
              </Text>
              <Text style={styles.statement}>
                I verify that I have completed all components required of this training.
              </Text>
              <View
                testID="completionverification-inputview"
                style={[styles.box, isNameMissing && styles.missing]}
              >
                <TextInput
                  testID="completionverification-textinput"
                  accessibilityLabel="Enter your full name"
                  aria-invalid={isNameMissing}
                  placeholder="Enter your full name"
                  placeholderTextColor={LightPalette.text.subtle}
                  returnKeyType="next"
                  {...NAME}
                  value={name}
                  onChangeText={setName}
                  style={styles.input}
                />
              </View>
              <View style={styles.buttons}>
                <Button testID="completionverification-verifybutton" onPress={verify}>
                  {'Verify & Complete Training'}
                </Button>
                <Button
                  testID="completionverification-cancelbutton"
                  variant="secondary"
                  onPress={cancel}
                >
                  Cancel
                </Button>
              </View>
            </Sheet>
          </Animated.View>
        </KeyboardAvoider>
      </ThemeProvider>
    </Overlay>
  )
}

/** Scrolls where a large font and the keyboard leave too little room. */
const Sheet = styled(FieldScrollView, ({ background }) => ({
  flexGrow: 0,
  borderWidth: 1,
  borderBottomWidth: 0,
  borderColor: background.level2,
  borderTopLeftRadius: Spacing.m,
  borderTopRightRadius: Spacing.m,
  backgroundColor: background.level0,
}))

/**
 * The backdrop pushes the sheet to the bottom edge, and the maximum height of its place keeps it
 * within the screen, which is what forces a long form to scroll. The missing style holds just a
 * border colour and works only because it is listed after the box style, whose colour it
 * overrides.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: LightPalette.content.subtle,
  },
  place: { width: '98%', maxHeight: '100%' },
  close: { alignSelf: 'flex-end', marginTop: Spacing.l, marginRight: Spacing.s },
  statement: { paddingHorizontal: Spacing.m, paddingTop: Spacing.m, paddingBottom: Spacing.l },
  box: {
    marginHorizontal: Spacing.m,
    borderWidth: 1,
    borderRadius: Spacing.xs,
    borderColor: DarkPalette.background.level2,
  },
  missing: { borderColor: DarkPalette.text.negative },
  input: {
    minHeight: 40,
    paddingLeft: Spacing.m,
    color: LightPalette.text.contrast,
    fontFamily: FontFamilies.openSansRegular,
    fontSize: FontSizes.m,
  },
  buttons: { gap: Spacing.m, marginTop: Spacing.l, marginHorizontal: Spacing.m },
})
