/*
 * Checks which options menuOptions offers for given roles, dates and toggles. The leaderboard
 * cases also rely on that feature being on in the configuration.
 */
import { menuOptions } from '#/navigation/pages/menuOptions'

const state = { now: 0, canLinkAccounts: false, hasOrders: false, includesHalvaneCareers: true }
/**
 * Months count from zero, so this is 17 March 2027. Seven days earlier is Wednesday 10 March,
 * whose week ends on Saturday 13 March: hence the cases just before and after that midnight.
 */
const wednesday = new Date(2027, 2, 17)

test.each([
  ['a member until the week before training has ended', ['dep'], '2027-03-13T23:59:00', true],
  ['a member no longer after it', ['dep'], '2027-03-14T00:01:00', false],
  ['a recruiter whatever the date', ['dep', 'recruiter'], '2027-03-14T00:01:00', true],
  ['nobody else', ['general'], '2027-03-01T00:00:00', false],
])('the leaderboard is for %s', (_, roles, time, isOffered) => {
  const now = Date.parse(time)
  const offered = menuOptions({ ...state, now, roles, trainingStart: wednesday })
  expect(offered.includes('LEADERBOARD')).toBe(isOffered)
})

test('orders are for graduates who have some, and to be shared by instructors', () => {
  // Results keep the menu's order, so sharing comes before viewing.
  const orders = (roles: string[], hasOrders: boolean, canLinkAccounts = true) =>
    menuOptions({ ...state, roles, hasOrders, canLinkAccounts }).filter((it) => /ORDERS/.test(it))
  expect(orders(['general'], true)).toEqual(['VIEW_ORDERS'])
  expect(orders(['general'], false)).toEqual([])
  expect(orders(['role_wenlo_mti'], true)).toEqual(['SHARE_ORDERS', 'VIEW_ORDERS'])
  expect(orders(['role_wenlo_mti'], true, false)).toEqual([])
})
