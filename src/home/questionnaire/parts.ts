/*
 * Builds the headings and body text of the questionnaire by adding fixed styles to the base text
 * components. The title parts and the subtitle use a style function that takes their colour from
 * `text.contrast`; the body uses a plain object and sets no colour.
 */
import { LiveText } from '#/components/base/LiveText'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { FontFamilies, FontSizes, Spacing } from '#/design/tokens'

/** The text parts of the questionnaire, all centred. */

/** Leaves room for the buttons in the corners. */
export const QuestionTitle = styled(LiveText, ({ text }) => ({
  marginTop: 60,
  marginBottom: Spacing.m,
  paddingHorizontal: Spacing.m,
  textAlign: 'center',
  color: text.contrast,
  fontFamily: FontFamilies.stratum2Bold,
  fontSize: FontSizes.xl,
}))

export const CompletedTitle = styled(Text, ({ text }) => ({
  textAlign: 'center',
  color: text.contrast,
  fontFamily: FontFamilies.stratum2Bold,
  fontSize: FontSizes.xxl,
}))

/**
 * Sets no font size of its own, unlike the two titles.
 */
export const CompletedSubtitle = styled(Text, ({ text }) => ({
  textAlign: 'center',
  color: text.contrast,
  fontFamily: FontFamilies.openSansBold,
}))

export const CompletedBody = styled(Text, {
  textAlign: 'center',
  fontFamily: FontFamilies.stratum2Regular,
})
