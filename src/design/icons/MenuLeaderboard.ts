/*
 * Draws a three-step podium with a numeral 1 above the middle step.
 */
import { icon } from '#/design/icons/icon'

export const MenuLeaderboard = icon(
  'MenuLeaderboard',
  'M12 6V2h-1' +
    'M9 15a1 1 0 0 0-1-1H4a1 1 0 0 0-1 1v5a1 1 0 0 0 1 1h16a1 1 0 0 0 1-1v-3a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1m-6 4V11a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v10',
)
