/*
 * Looks up the drawing for a notification's type in a constant map and renders it in the dark
 * palette's contrast colour. A value without an entry gets the alert drawing, so a row has an icon
 * whatever its data holds.
 */
import { AlertInverted } from '#/design/icons/AlertInverted'
import { ClipboardChecked } from '#/design/icons/ClipboardChecked'
import { ContentVideo } from '#/design/icons/ContentVideo'
import { FileUser } from '#/design/icons/FileUser'
import { FitnessCalendar } from '#/design/icons/FitnessCalendar'
import { Identification } from '#/design/icons/Identification'
import type { IconComponent } from '#/design/icons/icon'
import { LocalCalendar } from '#/design/icons/LocalCalendar'
import { MenuTrophy } from '#/design/icons/MenuTrophy'
import { Messages } from '#/design/icons/Messages'
import { People } from '#/design/icons/People'
import { Ribbon } from '#/design/icons/Ribbon'
import { Shimmer } from '#/design/icons/Shimmer'
import { Training } from '#/design/icons/Training'
import { DarkPalette } from '#/design/palettes'
import { notificationTypes as T } from '#/messaging/notifications/slice'

const SIZE = 20
const VIDEO_SIZE = 28

/**
 * Keyed by `unknown`, so a value that was never checked can be looked up without a cast.
 * MISSING_EAD, MASS_ALERT and UNKNOWN have no entry and take the fallback below.
 */
const icons: ReadonlyMap<unknown, IconComponent> = new Map([
  [T.CHAT, Messages],
  [T.CONNECTION, People],
  [T.CONNECTIONS, People],
  [T.EVENT, FitnessCalendar],
  [T.ACHIEVEMENT, MenuTrophy],
  [T.LEADERBOARD, MenuTrophy],
  [T.MEASUREMENT, Training],
  [T.BMT_PREPERATION_REMINDER, Training],
  [T.BMT_STARTING, Training],
  [T.FLIGHT, Ribbon],
  [T.WEEKLY_VIDEO, ContentVideo],
  [T.WHATS_NEW, Shimmer],
  [T.ORDERS, ClipboardChecked],
  [T.BULLETIN, ClipboardChecked],
  [T.PROFILE_GENERAL, Identification],
  [T.COMPLETE_PROFILE, Identification],
  [T.LEADS_LIST, FileUser],
  [T.UPCOMING_EVENT, LocalCalendar],
  [T.UPCOMING_EVENTS, LocalCalendar],
])

/** The drawing for a notification's type, which may be missing or unknown. */
export function NotificationIcon({ type }: { type: unknown }) {
  // 'Flight' gives Ribbon, while `undefined` or 'MassAlert' gives AlertInverted. The label below
  // compares the drawing, not the type, so it covers both CONNECTION and CONNECTIONS.
  const Icon = icons.get(type) ?? AlertInverted
  return (
    <Icon
      size={type === T.WEEKLY_VIDEO ? VIDEO_SIZE : SIZE}
      color={DarkPalette.text.contrast}
      accessibilityLabel={Icon === People ? 'People Notification Icon' : undefined}
    />
  )
}
