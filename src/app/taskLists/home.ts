export { eventSagas as events } from '#/home/events/tasks'
export { pointOfInterestSagas as pointsOfInterest } from '#/home/poi/tasks'
export { searchSagas as search } from '#/home/search/tasks'
