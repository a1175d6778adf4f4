import { hasAnyRole, ROLES } from '#/core/auth/roles'
import { DATETIME_UNITS, diffDate } from '#/core/dates/dates'

/** How long before the training the countdown begins. */
const MAX_MONTHS = 6
const HOURS_AFTER_DISMISSAL = 12

/** The whole days until training starts; null when that is unknown or far away. */
export function getDaysUntilTraining(start: string | null, now: number): number | null {
  if (!start || diffDate(start, now, DATETIME_UNITS.MONTHS) > MAX_MONTHS) return null
  return diffDate(start, now, DATETIME_UNITS.DAYS)
}

/** Whether to show the countdown, which stays away for a while after it was dismissed. */
export function shouldCountdownRender(
  days: number | null,
  roles: readonly string[] | null | undefined,
  dismissedAt: number | null,
  now: number,
): boolean {
  if (!days || !(days >= 1)) return false
  if (!hasAnyRole(roles, ROLES.DEP) || hasAnyRole(roles, ROLES.RECRUITER)) return false
  return (
    dismissedAt === null ||
    diffDate(now, dismissedAt, DATETIME_UNITS.HOURS) >= HOURS_AFTER_DISMISSAL
  )
}
