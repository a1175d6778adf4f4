/*
 * Draws a page with a folded corner and a downward arrow inside.
 */
import { icon } from '#/design/icons/icon'

export const DownloadFile = icon(
  'DownloadFile',
  'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.7.7l3.6 3.6A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2zm8-20v5a1 1 0 0 0 1 1h5m-8 10v-6m-3 3 3 3 3-3',
)
