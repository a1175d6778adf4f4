import { searchFor } from '#/core/utils/textSearch'
import {
  type ReferralFilters,
  type ReferralListItem,
  referralInitialFilters,
  type WeightStandard,
} from '#/leads/records'
import { fullName } from '#/profile/fullName'

export const filtersAreChanged = ({ age: [from, to], ...filters }: ReferralFilters) =>
  from !== referralInitialFilters.age[0] ||
  to !== referralInitialFilters.age[1] ||
  (['talluxTf', 'assignedToMe', 'lrc', 'weightStandards'] as const).some(
    (name) => filters[name] !== referralInitialFilters[name],
  )

type Standards = readonly WeightStandard[] | null

/** The highest weight allowed at exactly this height, if the table has it. */
export const maxWeightAt = (height: number | undefined, standards: Standards) =>
  standards?.find((row) => row.height === height)?.maxWeight

function isWithinStandard(item: ReferralListItem, standards: Standards) {
  const { height, weight } = item
  const isOver = item.type === 'REFERRAL' && Boolean(item.weightOverMax)
  if (isOver || !height || !weight) return false
  return weight <= (maxWeightAt(height, standards) ?? Number.POSITIVE_INFINITY)
}

/** The items that match a part of a name and the filters, which act only once one has been changed. */
export function filterReferrals(
  items: readonly ReferralListItem[],
  searchText: string | null,
  filters: ReferralFilters,
  standards: Standards,
) {
  const isFiltered = filtersAreChanged(filters)
  if (!searchText && !isFiltered) return items

  const isNamed = searchFor(searchText ?? '')
  const [from, to] = filters.age
  const destination = filters.talluxTf === filters.lrc ? undefined : filters.talluxTf

  const passes = (item: ReferralListItem) =>
    (destination === undefined || (item.fastTrack === true) === destination) &&
    (!filters.assignedToMe || item.recruitAssignedToMe === true) &&
    (item.age === undefined || (item.age >= from && item.age <= to)) &&
    (!filters.weightStandards || isWithinStandard(item, standards))

  return items.filter((item) => isNamed(fullName(item)) && (!isFiltered || passes(item)))
}
