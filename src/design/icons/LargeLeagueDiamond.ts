/*
 * Supplies its own white gem instead of rank artwork; the facet lines repeat the badge's darker
 * blue.
 */
import { line, solid } from '#/design/icons/icon'
import { leagueIcon } from '#/design/icons/leagueIcon'

export const LargeLeagueDiamond = leagueIcon('LargeLeagueDiamond', '#0A78B4', '#54C7FC', [
  solid('M17.5 14h13l5 7L24 34.5 12.5 21z', { color: '#FFF' }),
  line('M12.5 21h23m-18-7 2.5 7 4 13 4-13 2.5-7M20 21l4-7 4 7', { color: '#0A78B4', width: 1.2 }),
])
