/*
 * Derives the lists that screens show from the one stored array of connections. The approved list
 * is filtered and sorted once, and the lists with and without recruits are cut from it, so they
 * inherit its order. Pending requests are split by whom they are addressed to. Results are
 * memoized until the stored list or another input changes.
 */
import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import { loggedInUserIdSelector } from '#/profile/selectors'
import {
  CONNECTION_TYPES,
  type Connection,
  type ConnectionType,
  userConnectionStatus,
  userRelationshipTypes,
} from '#/recruiters/connections/records'

/**
 * In milliseconds. Rounding the time down to a whole day turns 23:00 on 5 March into 00:00 that
 * day, so the memoized result holds until the date changes in UTC.
 */
const DAY = 24 * 60 * 60 * 1000

export const selectConnections = (state: RootState) => state.connect.connections

function displayName(one: Connection) {
  // The name is taken wholly from the profile or wholly from the record, never mixed; the profile
  // wins if it has a first name.
  const { firstName = '', lastName = '' } = one.profile?.firstName ? one.profile : one
  return `${firstName} ${lastName}`.toLowerCase()
}

const connectedUserCompare = (a: Connection, b: Connection) =>
  displayName(a).localeCompare(displayName(b))

const hasName = ({ profile }: Connection) =>
  profile?.firstName !== undefined && profile.lastName !== undefined

/**
 * Sorting in place is harmless here because filter has already made a new array; sorting the
 * stored one would mutate the state.
 */
export const getApprovedConnections = createSelector(selectConnections, (connections) =>
  connections
    .filter((one) => one.status === userConnectionStatus.ACCEPTED && hasName(one))
    .sort(connectedUserCompare),
)

const isAtp = ({ relationshipType }: Connection) =>
  relationshipType === userRelationshipTypes.RECRUITER_TO_DEP

export const getNonAtpConnections = createSelector(getApprovedConnections, (connections) =>
  connections.filter((one) => !isAtp(one)),
)

/** A recruiter's recruits awaiting training. */
export const getAtpConnections = createSelector(getApprovedConnections, (connections) =>
  connections.filter(isAtp),
)

/** Recruits whose training starts within two weeks of today (UTC). */
export const selectAtpConnectionsWithUpcomingEad = createSelector(
  getAtpConnections,
  (_: RootState, now: number) => Math.floor(now / DAY) * DAY,
  (connections, today) =>
    connections.filter(({ profile }) => {
      // Without a start date this is NaN, which fails both comparisons and leaves the recruit out.
      // Both ends of the window count as inside.
      const start = profile?.bmtStartDate ? new Date(profile.bmtStartDate).getTime() : Number.NaN
      return start >= today && start <= today + 14 * DAY
    }),
)

/**
 * Without a signed-in user the id is null and no request counts as received.
 */
const pending = (isReceived: boolean) =>
  createSelector(selectConnections, loggedInUserIdSelector, (connections, id) =>
    connections
      .filter((one) => one.status === userConnectionStatus.PENDING)
      .filter((one) => (id !== null && one.connectToUserId === id) === isReceived)
      .sort(connectedUserCompare),
  )

/** Requests awaiting the signed-in user's approval. */
export const getRequestedConnections = pending(true)
export const getSentConnections = pending(false)

export const selectConnectionWith = (state: RootState, userId: string) =>
  selectConnections(state).find(({ profile }) => profile?.id === userId)

/** The connection's state as the signed-in user sees it; undefined without a connection. */
export function connectionStateOf(
  connection: Connection | null | undefined,
): ConnectionType | undefined {
  if (!connection) return undefined
  const { status, userId, profile } = connection
  if (status === userConnectionStatus.ACCEPTED) return CONNECTION_TYPES.CONNECTED
  // The userId is the one who asked. If that is the person in the profile, the other side made the
  // request.
  return userId === profile?.id ? CONNECTION_TYPES.RECEIVED : CONNECTION_TYPES.SENT
}

/** A recruit's own recruiter. */
export const getRecruiterConnectionSelector = createSelector(selectConnections, (connections) =>
  connections.find(
    ({ relationshipType }) => relationshipType === userRelationshipTypes.DEP_TO_RECRUITER,
  ),
)
