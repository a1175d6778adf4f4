/*
 * Lists the markings and shows one as a Banner, with the header and colours that its entry holds.
 */
import { Banner, type BannerProps } from '#/components/dialogs/Banner'

type ControlMarking = {
  marking: string
  header: string
  /**
   * Readonly, since `as const` makes the lists below readonly, and those don't fit a plain
   * `string[]`.
   */
  text: readonly string[]
  backgroundColor: BannerProps['backgroundColor']
  textColor: BannerProps['textColor']
}

/** How pages with controlled data are marked. */
export const ControlMarkings = {
  FOUO: {
    marking: 'FOUO',
    header: 'FOR OFFICIAL USE ONLY (FOUO)',
    text: [],
    backgroundColor: 'cui',
    textColor: 'cui',
  },
  CUI: {
    marking: 'CUI',
    header: 'CONTROLLED UNCLASSIFIED INFORMATION (CUI)',
    text: [],
    backgroundColor: 'cui',
    textColor: 'cui',
  },
} as const satisfies Record<string, ControlMarking>

type ControlMarkingBannerProps = { controlMarking: ControlMarking; allowFontScaling?: boolean }

export function ControlMarkingBanner({
  controlMarking: { header, backgroundColor, textColor },
  allowFontScaling,
}: ControlMarkingBannerProps) {
  // Without `onDismiss` and `isClickable` the banner has no close button and its text cannot be
  // pressed.
  return (
    <Banner
      headerText={header}
      backgroundColor={backgroundColor}
      textColor={textColor}
      allowFontScaling={allowFontScaling}
    />
  )
}
