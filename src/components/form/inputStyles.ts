import { useDarkMode } from '#/core/device/useDarkMode'
import { DarkPalette } from '#/design/palettes'
import { themedStyles, useTheme } from '#/design/theme'
import { Accessibility, FontFamilies, FontSizes, LineHeights, Spacing } from '#/design/tokens'
import type { OptionPickerLook } from '#/platform/OptionPicker'

/** The face of a field that opens something to choose from, and its text. */
export const inputStyles = themedStyles(({ text }) => ({
  input: {
    justifyContent: 'center',
    width: '100%',
    minHeight: Accessibility.minHeight,
    paddingVertical: Spacing.xs,
  },
  inputText: {
    color: text.contrast,
    fontFamily: FontFamilies.openSansRegular,
    fontSize: FontSizes.m,
    lineHeight: FontSizes.m * LineHeights.body,
  },
}))

/** What slides over the screen follows the device, not the palette around the field. */
export function usePickerLook(): OptionPickerLook {
  const { text } = useTheme()
  const dark = useDarkMode()
  if (!dark) return { done: { color: text.action, fontWeight: 'normal' } }
  const { background } = DarkPalette
  return {
    bar: { backgroundColor: background.level1 },
    done: { color: DarkPalette.text.action, fontWeight: 'normal' },
    panel: { backgroundColor: background.level2 },
    optionColor: DarkPalette.text.utility,
  }
}
