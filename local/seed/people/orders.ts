/*
 * Plants the week groups that graduates belong to and the travel orders of two of them. Both go
 * into shared partitions of the record store instead of under a member's id. An order finds its
 * group through weekGroupId, which must equal the key that the group is stored under.
 */
import { ORDERS, type Order, WEEK_GROUPS, type WeekGroup } from '../../backend/orders.ts'
import { records } from '../../store/records.ts'
import { at } from '../dates.ts'

/**
 * The first four characters of today's date; all groups get this year, whatever their own creation
 * date says.
 */
const year = at(0).slice(0, 4)

/** By the content of their QR codes, the oldest first. */
const weekGroups = ['1-12', '1-13', '2-14', '2-15', '3-16'].map(
  (weekGroup, index): [string, WeekGroup] => [
    `week-group-${weekGroup}`,
    { weekGroup, weekGroupYear: year, createdAt: at(7 * (index - 5)) },
  ],
)

/** Graduates link their account with these numbers, which belong to nobody. */
const orders: Record<string, Order> = {
  'order-1': {
    weekGroupId: 'week-group-3-16',
    social: '900112233',
    graduateName: 'ELLISON, MAYA',
    summary: {
      name: 'AB Maya Ellison',
      gainBase: 'Marrowford Base',
      scheduledEntryDate: '14 May',
      gainUnit: '37th Technical Training Group',
      squadron: '321',
      currentFlight: '412',
      proceedNoLaterThanDate: '12 May',
      assignment:
        'Technical training as an air traffic controller, 72 academic days. Report to the student processing center, building 1210.',
      generalInstructions:
        'Carry two printed copies of these orders. Travel in service dress. Keep receipts above 75 dollars.',
      transportation:
        'A bus leaves from the reception center at 0500. Be there half an hour before, with your bags tagged.',
    },
  },
  'order-2': {
    weekGroupId: 'week-group-3-16',
    social: '900445566',
    graduateName: 'HADDAD, SAMIR A',
    summary: {
      name: 'AB Samir Haddad',
      gainBase: 'Brennick',
      scheduledEntryDate: '16 May',
      squadron: '321',
      currentFlight: '412',
      proceedNoLaterThanDate: '12 May',
      assignment: 'Security forces apprentice course, 65 academic days.',
      generalInstructions: 'Carry two printed copies of these orders.',
      transportation: '',
    },
  },
}

export function plant(): void {
  // The groups are a week apart: index 0 is created 7 * (0 - 5) = -35 days from now, the last one
  // 7 days ago.
  for (const [sort, group] of weekGroups) records.put(WEEK_GROUPS, sort, group)
  // Both orders point to the newest group, 'week-group-3-16'.
  for (const [sort, order] of Object.entries(orders)) records.put(ORDERS, sort, order)
}
