/*
 * Picks the badge for a league's tier from a fixed table and passes size and style on to it
 * unchanged.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { Disabled } from '#/design/icons/Disabled'
import type { IconComponent } from '#/design/icons/icon'
import { LargeLeagueBronze } from '#/design/icons/LargeLeagueBronze'
import { LargeLeagueDiamond } from '#/design/icons/LargeLeagueDiamond'
import { LargeLeagueGold } from '#/design/icons/LargeLeagueGold'
import { LargeLeaguePlatinum } from '#/design/icons/LargeLeaguePlatinum'
import { LargeLeagueSilver } from '#/design/icons/LargeLeagueSilver'

const badges = new Map<string, IconComponent>([
  ['bronze', LargeLeagueBronze],
  ['silver', LargeLeagueSilver],
  ['gold', LargeLeagueGold],
  ['platinum', LargeLeaguePlatinum],
  ['diamond', LargeLeagueDiamond],
])

type TierIconProps = { tier?: string; size: number; style?: StyleProp<ViewStyle> }

/** The badge of a league; a faint one without a known tier. */
export function TierIcon({ tier = '', ...rest }: TierIconProps) {
  // The lookup is exact, including case: 'gold' gives the gold badge, while 'Gold' or a missing
  // tier falls through to Disabled. An unexpected tier therefore still renders an icon instead of
  // failing.
  const Badge = badges.get(tier) ?? Disabled
  return <Badge {...rest} />
}
