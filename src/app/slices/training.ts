export { otherLinks } from '#/training/otherLinks/slice'
export { awaitingTraining } from '#/training/slice'
