import type { LeaderboardMember } from '#/leaderboard/records'

/** At the end of a league's week, places up to RISING move up, and places after STAYING move down. */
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
