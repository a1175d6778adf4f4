import type { KeyboardTypeOptions, TextInputProps } from 'react-native'

const NUMBER_PADS: readonly KeyboardTypeOptions[] = [
  'decimal-pad',
  'number-pad',
  'numeric',
  'phone-pad',
]

/**
 * The `onChangeText` of a text input. Phones in some languages type ٥ for 5, which no parser or
 * service reads as a digit: an input with a number pad gets 0 to 9 for the digits of all scripts.
 */
export function onChangeDigits({ keyboardType = 'default', onChangeText }: TextInputProps) {
  if (!onChangeText || !NUMBER_PADS.includes(keyboardType)) return onChangeText
  return (text: string) => onChangeText(text.replace(/\p{Nd}/gu, valueOfDigit))
}

/** Unicode has the ten digits of each script side by side, from zero to nine. */
function valueOfDigit(digit: string): string {
  const code = digit.codePointAt(0) ?? 0
  let before = 0
  while (/\p{Nd}/u.test(String.fromCodePoint(code - before - 1))) before++
  // Some scripts have several sets of ten.
  return String(before % 10)
}
