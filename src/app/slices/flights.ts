export { flight } from '#/flights/slice'
export { bmt } from '#/flights/weeks/slice'
