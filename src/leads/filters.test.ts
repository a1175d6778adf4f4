import { filterReferrals } from '#/leads/filters'
import { mergeReferrals } from '#/leads/mergeReferrals'
import { type LeadItem, type ReferralItem, referralInitialFilters } from '#/leads/records'

const standards = [
  { height: 60, maxWeight: 140 },
  { height: 62, maxWeight: 164 },
]

test('referrals and leads make one list, latest change first', () => {
  const at = (day: number) => ({ updatedAt: `2027-01-0${day}T12:00:00Z` })
  const merged = mergeReferrals(
    [
      { id: 'r1', leadId: 'l1', height: 61, weight: 170, ...at(2) },
      { id: 'r2', height: 58, weight: 140, ...at(3) },
      { id: 'r3', height: 70, weight: 400, updatedAt: 'soon' },
      { id: 'r4', height: 0, weight: 400, ...at(4) },
    ],
    [
      { id: 'l1', ...at(5) },
      { id: 'l2', ...at(3) },
    ],
    standards,
  )
  expect(merged.map((item) => [item.id, item.type, 'weightOverMax' in item])).toEqual([
    ['r4', 'REFERRAL', false],
    ['r2', 'REFERRAL', false],
    ['l2', 'LEAD', false],
    ['r1', 'REFERRAL', true],
    ['r3', 'REFERRAL', false],
  ])
  expect(merged[3]).toMatchObject({ weightOverMax: 6 })
})

const items: (LeadItem | ReferralItem)[] = [
  { id: 'fast', type: 'LEAD', firstName: 'Ann', lastName: 'Lee', fastTrack: true, age: 18 },
  { id: 'mine', type: 'LEAD', firstName: 'Bo', recruitAssignedToMe: true, height: 60, weight: 140 },
  { id: 'old', type: 'REFERRAL', lastName: 'Annis', age: 40, height: 60, weight: 141 },
  { id: 'over', type: 'REFERRAL', fastTrack: true, height: 61, weight: 170, weightOverMax: 6 },
  { id: 'tall', type: 'REFERRAL', recruitAssignedToMe: true, age: 16, height: 80, weight: 300 },
]

test.each([
  ['no filter, also for those outside the initial age range', {}, null, 'fast mine old over tall'],
  ['the name, across the blank', {}, 'N LE', 'fast'],
  ['the fast track', { talluxTf: true }, null, 'fast over'],
  ['the links', { lrc: true }, null, 'mine tall'],
  ['both destinations', { talluxTf: true, lrc: true }, null, 'fast mine over tall'],
  ['the age; those without one stay', { age: [18, 39] as const }, null, 'fast mine over'],
  ['the assignment', { assignedToMe: true }, null, 'mine tall'],
  [
    'the weight; those without a standard stay',
    { weightStandards: true, age: [16, 70] as const },
    null,
    'mine tall',
  ],
  ['a name and filters', { talluxTf: true, age: [16, 70] as const }, 'ann', 'fast'],
])('the log can be narrowed by %s', (_, change, searchText, left) => {
  const filters = { ...referralInitialFilters, ...change }
  const found = filterReferrals(items, searchText, filters, standards)
  expect(found.map(({ id }) => id).join(' ')).toBe(left)
})
