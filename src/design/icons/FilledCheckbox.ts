/*
 * Builds a rounded square spanning 2.25 to 21.75 and a tick as subpaths of one filled shape.
 */
import { icon, solid } from '#/design/icons/icon'

export const FilledCheckbox = icon('FilledCheckbox', [
  solid(
    'M5 2.25h14A2.75 2.75 0 0 1 21.75 5v14A2.75 2.75 0 0 1 19 21.75H5A2.75 2.75 0 0 1 2.25 19V5A2.75 2.75 0 0 1 5 2.25m12.03 7.28-5.9 5.9a.9.9 0 0 1-1.26 0l-2.9-2.9a.75.75 0 0 1 1.06-1.06l2.47 2.47 5.47-5.47a.75.75 0 0 1 1.06 1.06',
  ),
])
