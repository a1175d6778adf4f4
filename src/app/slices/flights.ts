export { flight } from '#/flights/slice'
export { bmt, ots } from '#/flights/weeks/slice'
