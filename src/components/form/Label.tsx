import { type FieldError, firstError, getErrorMessage } from '#/components/form/errors'
import type { TooltipPlacement } from '#/components/form/IconTooltip'
import { InfoTooltip } from '#/components/form/InfoTooltip'
import { LabelContainer, Label as LabelText } from '#/components/form/parts'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

export type LabelProps = {
  label?: string
  /** Takes the label's place. */
  error?: FieldError
  /** Offers an explanation behind an info button. */
  tooltipText?: string
  tooltipPlacement?: TooltipPlacement
  readOnly?: boolean
}

/** The label of a form field, or what is wrong with it. */
export function Label({
  label = '',
  error,
  tooltipText,
  tooltipPlacement,
  readOnly,
  id,
}: LabelProps & {
  /** Ties the text to the control that it belongs to: see `describedBy`. */
  id?: string
}) {
  const wrong = firstError(error)
  const text = wrong ? getErrorMessage(label, wrong) : label
  const tone = wrong ? 'negative' : readOnly ? 'subtle' : undefined
  const line = text ? (
    <LabelText id={id} tone={tone} accessibilityLiveRegion="polite">
      {text}
    </LabelText>
  ) : null
  if (!tooltipText) return line
  return (
    <LabelContainer>
      {line}
      <ThemeProvider palette={LightPalette}>
        <InfoTooltip tooltipText={tooltipText} tooltipPlacement={tooltipPlacement} />
      </ThemeProvider>
    </LabelContainer>
  )
}

/**
 * Ties a control to its label with this `id`, for screen readers: the label says what is wrong, and
 * the question where the control has a `name` of its own.
 */
export function describedBy(
  id: string,
  label: string | undefined,
  error: FieldError | undefined,
  name = label,
) {
  const wrong = firstError(error)
  if (!wrong && name === label) return undefined
  return {
    'aria-invalid': wrong !== undefined,
    'aria-describedby': id,
    accessibilityHint: wrong ? getErrorMessage(label ?? '', wrong) : label,
  }
}
