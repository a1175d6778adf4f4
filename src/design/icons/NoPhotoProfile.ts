/*
 * Fills a disc; head and shoulders wind the other way, so they become holes.
 */
import { icon, solid } from '#/design/icons/icon'

export const NoPhotoProfile = icon('NoPhotoProfile', [
  solid(
    'M12 1.25a10.75 10.75 0 1 0 0 21.5 10.75 10.75 0 0 0 0-21.5m0 4.25a4.1 4.1 0 1 1 0 8.2 4.1 4.1 0 0 1 0-8.2' +
      'M5.4 18.1a7.9 7.9 0 0 1 13.2 0 9 9 0 0 1-13.2 0',
  ),
])
