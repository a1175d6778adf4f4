/** The roles that a user's record may hold, several at once. */
export const ROLES = {
  GENERAL: 'general',
  MANAGER: 'manager',
  ADMIN: 'admin',
  RECRUITER: 'recruiter',
  DEP: 'dep',
  STUDENT_RECRUITER: 'role_studentrecruiter',
  MTI: 'role_wenlo_mti',
  UNIT_MAINTENANCE: 'role_unitmaintenance',
} as const

export type Role = (typeof ROLES)[keyof typeof ROLES]

/** Whether a user's record holds at least one of the roles. */
export const hasAnyRole = (
  held: readonly string[] | null | undefined,
  ...roles: readonly Role[]
): boolean => roles.some((role) => held?.includes(role))
