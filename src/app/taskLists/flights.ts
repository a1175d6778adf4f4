export { followedFlightSagas as followedFlights } from '#/flights/followed/tasks'
export { flightSagas as flights } from '#/flights/tasks'
export { bmtWeekSagas as trainingWeeks } from '#/flights/weeks/tasks'
