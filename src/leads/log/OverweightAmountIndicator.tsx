import { useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { maxWeightAt } from '#/leads/filters'
import type { ReferralListItem } from '#/leads/records'
import { selectWeightStandards } from '#/leads/selectors'

export const ExcessWeight = ({ pounds }: { pounds: number }) => (
  <Text scale="s" tone="negative">{` (+${pounds})`}</Text>
)

/** By how much a prospect exceeds the standard of exactly their height, if there is one. */
export function OverweightAmountIndicator({
  lead: { height, weight },
}: {
  lead: Pick<ReferralListItem, 'height' | 'weight'>
}) {
  const limit = maxWeightAt(height, useSelector(selectWeightStandards))
  return weight && limit && weight > limit ? <ExcessWeight pounds={weight - limit} /> : null
}
