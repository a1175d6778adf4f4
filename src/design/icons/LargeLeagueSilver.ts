/*
 * Pairs the silver colours with the rank(2) artwork in leagueIcon's badge.
 */
import { leagueIcon, rank } from '#/design/icons/leagueIcon'

export const LargeLeagueSilver = leagueIcon('LargeLeagueSilver', '#7C8791', '#B9C2CA', rank(2))
