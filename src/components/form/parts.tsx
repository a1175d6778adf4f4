import { type ComponentProps, use } from 'react'
import { type TextInputProps, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { FieldParts } from '#/components/form/fieldParts'
import type { Palette, TextTone } from '#/design/palettes'
import { Accessibility, FontFamilies, FontSizes, LineHeights, Spacing } from '#/design/tokens'
import { TextInput } from '#/platform/TextInput'

type RowProps = {
  /** Looks like something that can't be changed. */
  readOnly?: boolean
  noUnderline?: boolean
}

const Row = styled(View, (palette, { readOnly, noUnderline }: RowProps) => {
  const { accent } = palette.background
  return {
    width: '100%',
    minHeight: Accessibility.minHeight,
    paddingHorizontal: Spacing.m,
    paddingTop: Spacing.s,
    borderColor: accent,
    borderBottomWidth: noUnderline ? 0 : 1,
    // The upper line covers that of the row above.
    ...(readOnly && { backgroundColor: accent, borderTopWidth: 1, marginTop: -1 }),
  }
})

/** The row of one form field. */
export const InputWrapper = (props: ComponentProps<typeof Row>) => (
  <Row ref={use(FieldParts)?.row} {...props} />
)

/** A label or a title, with its info button. */
export const LabelContainer = styled(View, { flexDirection: 'row', alignItems: 'center' })

export const Label = styled(Text, {
  flexShrink: 1,
  fontFamily: FontFamilies.stratum2Regular,
  fontSize: FontSizes.s,
  textTransform: 'uppercase',
})

type InputTextProps = TextInputProps & { tone?: TextTone }

/** Browsers draw a ring around the focused field. It needs room on both sides of the text. */
export const focusRing = ({ system }: Palette) => ({
  // A width of 100% would leave the room on the right out.
  width: 'auto' as const,
  marginHorizontal: -Spacing.xs,
  paddingHorizontal: Spacing.xs,
  borderRadius: Spacing.xs,
  outlineColor: system.action,
  outlineOffset: -Spacing.xxs,
})

export const InputBoxText = styled(TextInput, (palette, { tone = 'contrast' }: InputTextProps) => ({
  ...focusRing(palette),
  minHeight: Accessibility.minHeight,
  // Android's theme would leave more room, and the text would be lower than that of lists beside it.
  paddingVertical: Spacing.xs,
  color: palette.text[tone],
  fontFamily: FontFamilies.openSansRegular,
  fontSize: FontSizes.m,
  lineHeight: FontSizes.m * LineHeights.body,
}))

/** What is wrong with a field, under it. */
export const Error = styled(Text, ({ text }) => ({
  color: text.negative,
  fontSize: FontSizes.s,
}))

/** The password input and the button that shows what it holds. */
export const TextVisibilityWrapper = styled(View, { flexDirection: 'row', alignItems: 'center' })

/** The band for what is wrong with the whole form. */
export const FormErrors = styled(View, ({ background }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  padding: Spacing.s,
  backgroundColor: background.negative,
}))
