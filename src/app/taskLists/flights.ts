export { followedFlightSagas as followedFlights } from '#/flights/followed/tasks'
export { flightSagas as flights } from '#/flights/tasks'
export {
  bmtWeekSagas as trainingWeeks,
  otsSagas as officerTraining,
} from '#/flights/weeks/tasks'
