import type { TaskLists } from '#/app/taskLists/order'
import { followedFlightSagas } from '#/flights/followed/tasks'
import { flightSagas } from '#/flights/tasks'
import { bmtWeekSagas } from '#/flights/weeks/tasks'

export const flightTaskLists = {
  flights: flightSagas,
  followedFlights: followedFlightSagas,
  trainingWeeks: bmtWeekSagas,
} satisfies TaskLists
