import type { ButtonTone, Palette } from '#/design/palettes'

export const buttonVariants = [
  'floating',
  'primary',
  'secondary',
  'tertiary',
  'positive',
  'negative',
  'warn',
  'ghost',
  'ghost-bold',
] as const

export type ButtonVariant = (typeof buttonVariants)[number]

type Look = {
  /** The fill: a `system` colour, or none. */
  fill?: keyof Palette['system']
  border?: ButtonTone
  /** The label's colour when the caller names none. */
  tone: ButtonTone
  bold?: boolean
  letterSpacing?: number
  underlined?: boolean
  /** Larger, and written as it is instead of in capitals. */
  plain?: boolean
}

const filled = { tone: 'primary', bold: true, letterSpacing: 0.5 } as const

export const buttonLooks: Readonly<Record<ButtonVariant, Look>> = {
  floating: { fill: 'action', tone: 'primary', bold: true, plain: true },
  primary: { fill: 'action', ...filled },
  secondary: { border: 'secondary', tone: 'secondary' },
  tertiary: { tone: 'tertiary', underlined: true },
  positive: { fill: 'positive', ...filled },
  negative: { fill: 'error', ...filled },
  warn: { fill: 'warning', ...filled },
  ghost: { tone: 'tertiary', underlined: true },
  'ghost-bold': { tone: 'tertiary', bold: true },
}

/** The next fainter tone for what cannot be pressed. */
export function getDisabledTone<T extends string>(
  disabled: boolean | undefined,
  tone: T,
): T | ButtonTone {
  if (!disabled) return tone
  if (tone === 'contrast') return 'default'
  return tone === 'default' ? 'subtle' : 'nonessential'
}
