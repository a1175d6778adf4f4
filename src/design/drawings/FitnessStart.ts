import { icon } from '#/design/icons/icon'

export const FitnessStart = icon(
  'FitnessStart',
  'M9 9a1 1 0 0 1 1.52-.86l5 3a1 1 0 0 1 0 1.72l-5 3A1 1 0 0 1 9 15zm-7 3a10 10 0 1 0 20 0 10 10 0 1 0-20 0',
)
