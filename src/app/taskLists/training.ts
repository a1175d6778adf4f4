export { otherLinksSagas as otherLinks } from '#/training/otherLinks/tasks'
export { awaitingTrainingSagas as awaitingTraining } from '#/training/tasks'
