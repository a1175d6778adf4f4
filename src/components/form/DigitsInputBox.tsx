import type { ComponentProps } from 'react'
import type { DigitPattern } from '#/components/form/digits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { useDigitsInput } from '#/components/form/useDigitsInput'

type DigitsInputBoxProps = ComponentProps<typeof RenderInputBox> & { pattern: DigitPattern }

/** The field of a number with a fixed count of digits. The form stores the digits alone. */
export function DigitsInputBox({ pattern, input, ref, ...rest }: DigitsInputBoxProps) {
  const { value: digits, onChange } = input
  const box = useDigitsInput(pattern, { ref, digits, onChange })
  return <RenderInputBox keyboardType="number-pad" {...rest} input={input} {...box} />
}
