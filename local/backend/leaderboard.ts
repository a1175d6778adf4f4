import { get } from '../server/endpoint.ts'
import { self } from './callers.ts'

/** Nobody has points yet: leagues, teams and tasks begin empty. */
export const leaderboardEndpoints = [
  get('/leaderboard/user/:id', self, () => ({
    team: null,
    teamLeaderboard: { data: [] },
    league: null,
    leagueLeaderboard: { data: [] },
  })),

  get('/leaderboard/user/:id/tasks', self, () => ({ daily: [], weekly: [] })),
]
