/*
 * Fills a disc; the tick winds the other way, so it is cut out.
 */
import { icon, solid } from '#/design/icons/icon'

export const FilledCheck = icon('FilledCheck', [
  solid(
    'M12 1.25a10.75 10.75 0 1 0 0 21.5 10.75 10.75 0 0 0 0-21.5m5.03 8.28-5.9 5.9a.9.9 0 0 1-1.26 0l-2.9-2.9a.75.75 0 0 1 1.06-1.06l2.47 2.47 5.47-5.47a.75.75 0 0 1 1.06 1.06',
  ),
])
