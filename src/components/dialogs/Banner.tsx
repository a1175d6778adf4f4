/*
 * Shows a strip with a headline, smaller lines beneath it, and on request a close button or an
 * alert with the whole headline. `onDismiss` brings the button and the room reserved for it;
 * `isClickable` makes the headline pressable. The banner keeps no state of its own: after a press
 * on the close button it stays until the parent stops rendering it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Button } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { Close } from '#/design/icons/Close'
import { type BackgroundName, colorOf, type TextTone } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { Accessibility, FontSizes, Spacing } from '#/design/tokens'
import { alert } from '#/platform/alert'

export type BannerProps = {
  headerText: string
  /**
   * A string becomes a list of one; an empty list adds no line. The lines serve as React keys, so
   * no two may be equal.
   */
  subText?: string | readonly string[]
  backgroundColor?: BackgroundName
  textColor?: TextTone
  allowFontScaling?: boolean
  /** Gives the banner a close button. */
  onDismiss?: () => void
  style?: StyleProp<ViewStyle>
  /** A press on the text shows it whole in an alert, which may offer a link. */
  isClickable?: boolean
  alertTitle?: string
  /**
   * Used in the alert alone, so it has no effect without `isClickable`.
   */
  bannerLink?: string
  /** Lines before the text is cut; 0 is no limit. */
  maxLines?: number
}

/** The thin strip of capitals that a page puts above its content. */
export function Banner({
  headerText,
  subText = [],
  backgroundColor = 'level0',
  textColor = 'default',
  allowFontScaling,
  onDismiss,
  style,
  isClickable = false,
  alertTitle = '',
  bannerLink,
  maxLines = 0,
}: BannerProps) {
  const palette = useTheme()
  const dismissible = Boolean(onDismiss)
  // For the cross and the underline, which are given a colour value; the texts get the name of the
  // tone.
  const color = colorOf(palette.text, textColor)

  // The answer is compared with a button's place in the list: Dismiss is 0, and Learn More,
  // present just when there is a link, is 1. Any other answer opens nothing.
  async function showAlert() {
    const learnMore = { text: 'Learn More', isPreferred: true }
    const pressed = await alert.show({
      title: alertTitle,
      message: headerText,
      buttons: [{ text: 'Dismiss' }, ...(bannerLink ? [learnMore] : [])],
    })
    if (pressed === 1 && bannerLink) handleOpenLinkInBrowser(bannerLink)
  }
  return (
    <BannerContainer
      dismissible={dismissible}
      style={[{ backgroundColor: colorOf(palette.background, backgroundColor) }, style]}
    >
      {onDismiss && (
        <BannerCloseButton
          variant="ghost"
          accessibilityLabel="Dismiss banner"
          onPress={() => onDismiss()}
        >
          <Close size={Spacing.m} color={color} />
        </BannerCloseButton>
      )}
      <BannerHeaderText
        dismissible={dismissible}
        tone={textColor}
        numberOfLines={maxLines || undefined}
        allowFontScaling={allowFontScaling}
        accessibilityLabel={`${headerText} banner`}
        accessibilityRole={isClickable ? 'button' : undefined}
        onPress={isClickable ? showAlert : undefined}
        style={isClickable && [styles.underlined, { textDecorationColor: color }]}
      >
        {headerText}
      </BannerHeaderText>
      {[subText].flat().map((line) => (
        <BannerSubText key={line} tone={textColor} allowFontScaling={allowFontScaling}>
          {line}
        </BannerSubText>
      ))}
    </BannerContainer>
  )
}

type Dismissible = { dismissible?: boolean }

/**
 * The close button is positioned absolutely and adds no height, so the strip itself reserves the
 * smallest size for it.
 */
const BannerContainer = styled(View, (_, { dismissible }: Dismissible) => ({
  alignItems: 'center',
  justifyContent: 'center',
  paddingVertical: Spacing.s,
  minWidth: dismissible ? Accessibility.minWidth : undefined,
  minHeight: dismissible ? Accessibility.minHeight : undefined,
}))

/**
 * The right margin equals the width of the close button, so a long headline ends before it.
 */
const BannerHeaderText = styled(Text, (_, { dismissible }: Dismissible) => ({
  alignSelf: 'stretch',
  marginLeft: Spacing.s,
  marginRight: dismissible ? Accessibility.minWidth : Spacing.s,
  textAlign: 'center',
  textTransform: 'uppercase',
  fontSize: FontSizes.xs,
}))

const BannerSubText = styled(Text, {
  marginTop: Spacing.xxs,
  textAlign: 'center',
  textTransform: 'uppercase',
  fontSize: FontSizes.xxs,
})

const BannerCloseButton = styled(Button, {
  position: 'absolute',
  right: 0,
  zIndex: 1,
  width: Accessibility.minWidth,
})

/**
 * The colour of the line depends on the palette and is added at render.
 */
const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } })
