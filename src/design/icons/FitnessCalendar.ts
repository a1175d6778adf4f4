/*
 * Draws a calendar whose outline stays open at the lower right for a heart.
 */
import { icon } from '#/design/icons/icon'

export const FitnessCalendar = icon(
  'FitnessCalendar',
  'M12.13 21H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v5.13m-6.38 7.67A2.25 2.25 0 1 1 18 14.84a2.25 2.25 0 1 1 3.38 2.96l-2.63 2.86a1 1 0 0 1-1.5 0z' +
    'M16 2v3M3 9h18M8 2v3',
)
