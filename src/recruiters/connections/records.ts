import type { connection } from '#/core/api/operations/connections'

export const userConnectionStatus = { PENDING: 'pending', ACCEPTED: 'accepted' } as const

export const userRelationshipTypes = {
  GENERAL: 'GENERAL',
  /** In a recruiter's list: a recruit awaiting training. */
  RECRUITER_TO_DEP: 'RECRUITER_TO_DEP',
  /** In a recruit's list: the recruiter who looks after them. */
  DEP_TO_RECRUITER: 'DEP_TO_RECRUITER',
} as const

export type RelationshipType = keyof typeof userRelationshipTypes

export const CONNECTION_TYPES = {
  CONNECTED: 'CONNECTED',
  /** A recruiter's recruits awaiting training. */
  ATP: 'ATP',
  REQUESTS: 'REQUESTS',
  RECEIVED: 'RECEIVED',
  SENT: 'SENT',
} as const

export type ConnectionType = keyof typeof CONNECTION_TYPES

export type Connection = ReturnType<typeof connection>
