import type { Training, User } from '#/profile/records'

export const userConnectionStatus = { PENDING: 'pending', ACCEPTED: 'accepted' } as const

export const userRelationshipTypes = {
  GENERAL: 'GENERAL',
  /** In a recruiter's list: one of the recruits who wait for training. */
  RECRUITER_TO_DEP: 'RECRUITER_TO_DEP',
  /** In a recruit's list: the recruiter who looks after them. */
  DEP_TO_RECRUITER: 'DEP_TO_RECRUITER',
} as const

export type RelationshipType = keyof typeof userRelationshipTypes

export const CONNECTION_TYPES = {
  CONNECTED: 'CONNECTED',
  /** A recruiter's recruits who wait for training. */
  ATP: 'ATP',
  REQUESTS: 'REQUESTS',
  RECEIVED: 'RECEIVED',
  SENT: 'SENT',
} as const

export type ConnectionType = keyof typeof CONNECTION_TYPES

/** One item of a user's list of connections. */
export interface Connection {
  /** Whose list holds it. */
  id: string
  /** Unique in that list. */
  sort: string
  /** Who asked for the connection. */
  userId?: string
  /** Who is to approve it. */
  connectToUserId?: string
  status?: string
  relationshipType?: RelationshipType
  /** The other person. */
  profile?: User & { bmtStartDate?: string | number; training?: Training | null }
  firstName?: string
  lastName?: string
  updatedAt?: string | number
}

declare module '#/core/api/answers' {
  interface ApiAnswers {
    getConnections: Connection[]
    initiateConnection: Pick<Connection, 'status'>
    acceptConnection: Connection
    updateConnection: Connection
  }
}
