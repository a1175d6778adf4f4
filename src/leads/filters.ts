import {
  type ReferralFilters,
  type ReferralListItem,
  referralInitialFilters,
  type WeightStandard,
} from '#/leads/records'

export const filtersAreChanged = ({ age: [from, to], ...filters }: ReferralFilters) =>
  from !== referralInitialFilters.age[0] ||
  to !== referralInitialFilters.age[1] ||
  (['talluxTf', 'assignedToMe', 'lrc', 'weightStandards'] as const).some(
    (name) => filters[name] !== referralInitialFilters[name],
  )

/** The highest weight by height; of two rows for a height the first counts. */
export const maxWeights = (standards: readonly WeightStandard[] | null | undefined) =>
  new Map([...(standards ?? [])].reverse().map(({ height, maxWeight }) => [height, maxWeight]))

function isWithinStandard(item: ReferralListItem, limits: ReadonlyMap<number, number>) {
  const { height, weight } = item
  const isOver = item.type === 'REFERRAL' && Boolean(item.weightOverMax)
  if (isOver || !height || !weight) return false
  return weight <= (limits.get(height) ?? Number.POSITIVE_INFINITY)
}

/** The items that match a part of a name and the filters, which act only once one has been changed. */
export function filterReferrals(
  items: readonly ReferralListItem[],
  searchText: string | null,
  filters: ReferralFilters,
  standards: readonly WeightStandard[] | null,
) {
  const isFiltered = filtersAreChanged(filters)
  if (!searchText && !isFiltered) return items

  const name = searchText?.toLowerCase() ?? ''
  const limits = maxWeights(standards)
  const [from, to] = filters.age
  const destination = filters.talluxTf === filters.lrc ? undefined : filters.talluxTf

  const passes = (item: ReferralListItem) =>
    (destination === undefined || (item.fastTrack === true) === destination) &&
    (!filters.assignedToMe || item.recruitAssignedToMe === true) &&
    (item.age === undefined || (item.age >= from && item.age <= to)) &&
    (!filters.weightStandards || isWithinStandard(item, limits))

  return items.filter(
    (item) =>
      (!name || `${item.firstName ?? ''} ${item.lastName ?? ''}`.toLowerCase().includes(name)) &&
      (!isFiltered || passes(item)),
  )
}
