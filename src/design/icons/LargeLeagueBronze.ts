/*
 * Pairs the bronze colours with the rank(1) artwork in leagueIcon's badge.
 */
import { leagueIcon, rank } from '#/design/icons/leagueIcon'

export const LargeLeagueBronze = leagueIcon('LargeLeagueBronze', '#8A5535', '#C48A62', rank(1))
