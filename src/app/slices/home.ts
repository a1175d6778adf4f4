export { event } from '#/home/events/slice'
export { poiData } from '#/home/poi/slice'
export { search } from '#/home/search/slice'
