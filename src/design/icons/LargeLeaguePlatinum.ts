/*
 * Pairs the platinum colours with the rank(4) artwork in leagueIcon's badge.
 */
import { leagueIcon, rank } from '#/design/icons/leagueIcon'

export const LargeLeaguePlatinum = leagueIcon('LargeLeaguePlatinum', '#4C7C86', '#9CC9CF', rank(4))
