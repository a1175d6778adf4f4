export { event } from '#/home/events/slice'
export { search } from '#/home/search/slice'
export { poiData } from '#/home/poi/slice'
