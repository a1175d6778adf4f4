/*
 * Draws a cog: three spokes run from the radius-2 hub through the radius-8 rim, among short teeth.
 */
import { icon } from '#/design/icons/icon'

export const Settings = icon(
  'Settings',
  'M11 10.27 7 3.34m4 10.39-4 6.93M12 22v-2m0-18v2m2 8h8m-5 8.66-1-1.73m1-15.59-1 1.73' +
    'M2 12h2m16.66 5-1.73-1m1.73-9-1.73 1M3.34 17l1.73-1M3.34 7l1.73 1' +
    'M10 12a2 2 0 1 0 4 0 2 2 0 1 0-4 0m-6 0a8 8 0 1 0 16 0 8 8 0 1 0-16 0',
)
