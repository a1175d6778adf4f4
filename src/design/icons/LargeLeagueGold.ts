/*
 * Pairs the gold colours with the rank(3) artwork in leagueIcon's badge.
 */
import { leagueIcon, rank } from '#/design/icons/leagueIcon'

export const LargeLeagueGold = leagueIcon('LargeLeagueGold', '#A87A08', '#E8B923', rank(3))
