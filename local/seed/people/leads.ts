import { LEAD, type Lead, REFERRAL, type Referral } from '../../backend/leads.ts'
import { records, timeKey } from '../../store/records.ts'
import { DAY } from '../dates.ts'

type Dated<T> = Omit<T, 'createdAt' | 'updatedAt'> & { daysAgo: number }

const leads: Record<string, Dated<Lead>[]> = {
  'user-recruiter': [
    {
      fastTrack: true,
      contactType: 'QR',
      firstName: 'Hector',
      lastName: 'Salas',
      email: 'hector.salas@demo.test',
      phoneNumber: '6145550121',
      daysAgo: 1,
    },
    {
      fastTrack: false,
      contactType: 'SMS',
      firstName: 'Ivy',
      lastName: 'Tran',
      email: 'ivy.tran@demo.test',
      phoneNumber: '6145550122',
      daysAgo: 4,
    },
  ],
}

const referrals: Record<string, Dated<Referral>[]> = {
  'user-recruiter': [
    {
      completed: false,
      firstName: 'Noel',
      lastName: 'Baptiste',
      email: 'noel.baptiste@demo.test',
      phoneNumber: '6145550123',
      daysAgo: 3,
    },
  ],
}

export function plant(): void {
  for (const [id, own] of Object.entries(leads)) for (const lead of own) plantDated(id, LEAD, lead)
  for (const [id, own] of Object.entries(referrals))
    for (const referral of own) plantDated(id, REFERRAL, referral)
}

function plantDated(owner: string, prefix: string, { daysAgo, ...rest }: Dated<object>): void {
  const time = Date.now() - daysAgo * DAY
  const createdAt = new Date(time).toISOString()
  records.put(owner, prefix + timeKey(time), { ...rest, createdAt, updatedAt: createdAt })
}
