export { chainOfCommand } from '#/training/chainOfCommand/slice'
export { otherLinks } from '#/training/otherLinks/slice'
export { religiousService } from '#/training/religiousServices/slice'
export { awaitingTraining } from '#/training/slice'
