import type { LeaderboardMember } from '#/leaderboard/records'

/** So many members of a league move up at the end of its week, and so many at least stay in it. */
const RISING = 10
const STAYING = 40

export type Band = 'rank up' | 'rank down'

/** The line below a member that others have to cross to get into another league, if there is one. */
export function bandBelow(
  { id, tier }: LeaderboardMember,
  league: readonly LeaderboardMember[],
): Band | null {
  const place = league.findIndex((member) => member.id === id) + 1
  if (place === RISING && league.length > RISING && tier !== 'diamond') return 'rank up'
  if (place === STAYING && league.length > STAYING && tier !== 'bronze') return 'rank down'
  return null
}
