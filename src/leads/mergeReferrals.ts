import { getDate } from '#/core/dates/dates'
import type { Lead, Referral, ReferralListItem, WeightStandard } from '#/leads/records'

/** By the first row that is at least as tall; undefined above the tallest row. */
function excessWeight({ height, weight }: Referral, standards: readonly WeightStandard[]) {
  if (!height || !weight) return undefined
  const standard = standards.find((row) => row.height >= height)
  return standard && weight > standard.maxWeight ? weight - standard.maxWeight : undefined
}

const lastChange = ({ updatedAt }: ReferralListItem) =>
  (updatedAt && getDate(updatedAt).getTime()) || Number.NEGATIVE_INFINITY

/**
 * One list of both, latest change first. A lead is left out once its prospect has filled in the form.
 *
 * @param standards in ascending order of height
 */
export function mergeReferrals(
  referrals: readonly Referral[],
  leads: readonly Lead[],
  standards: readonly WeightStandard[],
): ReferralListItem[] {
  const answered = new Set(referrals.map(({ leadId }) => leadId))
  const items: ReferralListItem[] = [
    ...referrals.map((referral) => {
      const weightOverMax = excessWeight(referral, standards)
      return { ...referral, type: 'REFERRAL' as const, ...(weightOverMax && { weightOverMax }) }
    }),
    ...leads
      .filter(({ id }) => !answered.has(id))
      .map((lead) => ({ ...lead, type: 'LEAD' as const })),
  ]
  return items
    .map((item) => ({ item, at: lastChange(item) }))
    .sort((a, b) => (a.at === b.at ? 0 : b.at - a.at))
    .map(({ item }) => item)
}
