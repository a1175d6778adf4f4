/*
 * Answers leaderboard requests by filtering the standings of a whole week, which standingsOf works
 * out afresh on each call. Every route names the person in `:id` and runs behind the `self` guard.
 * A query may pick the week through weekIn, while progress and the current task list stay with
 * this week.
 */
import { fields, optional, unchecked } from '../server/check.ts'
import { get, put } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { self } from './callers.ts'
import { advance, join, standingsOf, tasksOf, thisWeek, weekOf } from './league.ts'

/** The week that a query names by a day in it; without one, this week. */
function weekIn(query: URLSearchParams): string {
  const day = query.get('leagueStart')
  if (!day) return thisWeek()
  // A date with a time but no zone is read as local time, so noon stays on the named day; a bare
  // date would be read as midnight UTC, which is still the day before in western zones.
  const date = new Date(`${day}T12:00`)
  if (Number.isNaN(date.getTime())) throw new HttpError(400, 'leagueStart must be a date')
  return weekOf(date)
}

export const leaderboardEndpoints = [
  get('/leaderboard/user/:id', self, ({ path, query }) => {
    join(path.id)
    const standings = standingsOf(weekIn(query))
    const own = standings.find(({ id }) => id === path.id)
    const league = standings.filter(({ tier }) => tier === own?.tier)
    // A recruiter has the recruits for a team.
    const recruiter = own ? own.recruiterId : path.id
    const team = standings.filter(({ recruiterId }) => recruiterId === recruiter)
    return {
      team: team.length ? { id: recruiter } : null,
      teamLeaderboard: { data: team },
      league: own ? { tier: own.tier } : null,
      leagueLeaderboard: { data: league },
    }
  }),

  get('/leaderboard/recruiter/:id/team', self, ({ path, query }) =>
    standingsOf(weekIn(query)).filter(({ recruiterId }) => recruiterId === path.id),
  ),

  get('/leaderboard/user/:id/tasks', self, ({ path }) => tasksIn(thisWeek(), path.id)),

  get('/leaderboard/user/:id/tasks/previous', self, ({ path, query }) =>
    tasksIn(weekIn(query), path.id),
  ),

  put(
    '/leaderboard/user/:id/tasks/:taskId',
    self,
    fields({ data: optional(unchecked) }),
    ({ path, body }) => {
      // Null means an unknown task. An empty object, for a thing that counted before, is truthy
      // and goes out as the answer.
      const changed = advance(path.id, path.taskId, body.data)
      if (!changed) throw new HttpError(404, 'There is no such task this week')
      return changed
    },
  ),
]

/** Tasks are for those who compete. */
function tasksIn(week: string, userId: string) {
  const competes = standingsOf(week).some(({ id }) => id === userId)
  return competes ? tasksOf(userId, week) : { daily: [], weekly: [] }
}
