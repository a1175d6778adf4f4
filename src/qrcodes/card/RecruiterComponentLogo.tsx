/*
 * Picks a logo by component code and draws it at the given size. The main component has no entry
 * in the map, so it takes the same fallback as an unknown or absent code.
 */
import { Garrowan } from '#/design/icons/Garrowan'
import { Halvane } from '#/design/icons/Halvane'
import type { IconComponent, IconProps } from '#/design/icons/icon'
import { ValdrenLogoWithText } from '#/design/icons/ValdrenLogoWithText'
import { ValdrenReserve } from '#/design/icons/ValdrenReserve'

/** Codes of the components that recruiters belong to. */
export const NAME_TYPED_RECRUITER_COMPONENTS = {
  VALDREN: 'VD',
  VALDREN_RESERVE: 'VDR',
  GARROWAN: 'GRW',
  HALVANE: 'HV',
} as const

/**
 * Keyed by plain string because the code arrives as unchecked text: 'GRW' finds Garrowan, while
 * 'VD' or 'XX' finds nothing and gets ValdrenLogoWithText.
 */
const LOGOS = new Map<string, IconComponent>([
  [NAME_TYPED_RECRUITER_COMPONENTS.VALDREN_RESERVE, ValdrenReserve],
  [NAME_TYPED_RECRUITER_COMPONENTS.GARROWAN, Garrowan],
  [NAME_TYPED_RECRUITER_COMPONENTS.HALVANE, Halvane],
])

/**
 * Width and height are both required here, and the component passes them on to whichever logo was
 * chosen.
 */
type RecruiterComponentLogoProps = Required<Pick<IconProps, 'width' | 'height'>> & {
  /** A code of the table above; the service itself for any other. */
  recruiterComponent?: string
}

export function RecruiterComponentLogo({
  recruiterComponent,
  ...size
}: RecruiterComponentLogoProps) {
  const Logo = LOGOS.get(recruiterComponent ?? '') ?? ValdrenLogoWithText
  return <Logo {...size} />
}
