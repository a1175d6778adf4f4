import { accounts, newUser } from '../backend/accounts.ts'
import { begin } from '../backend/achievements.ts'
import { IN_ROOM, MEMBER, MESSAGE, ROOM } from '../backend/chatrooms.ts'
import { connect } from '../backend/connected.ts'
import { checkIn } from '../backend/events.ts'
import { FLIGHT } from '../backend/flights.ts'
import { writeGroup } from '../backend/groups.ts'
import { LEAD, REFERRAL } from '../backend/leads.ts'
import { notify, SETTING } from '../backend/notifications.ts'
import { hash } from '../backend/passwords.ts'
import { empty } from '../store/database.ts'
import { records, timeKey } from '../store/records.ts'
import { connections, type Person, people, rooms } from './people.ts'

const PASSWORD = 'Passw0rd!'
const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

export const isPlanted = () => records.get('service', 'planted') !== null

/** Back to the seed, whatever was there. Runs inside a transaction. */
export function plant(): void {
  empty()
  // One hash serves all: it takes longer than everything else here.
  const password = hash(PASSWORD)
  for (const person of people) plantPerson(person, password)
  for (const [from, to, state] of connections) {
    const types =
      state === 'waiting' ? (['RECRUITER_TO_DEP', 'DEP_TO_RECRUITER'] as const) : undefined
    connect(from, to, state === 'pending' ? 'pending' : 'accepted', types)
  }
  rooms.forEach(plantRoom)
  records.put('service', 'planted', { at: new Date().toISOString() })
}

function plantPerson(person: Person, password: string): void {
  const { id } = person.user
  const user = { ...newUser(person.user), ...person.user }
  const lastLogin = new Date(Date.now() - 2 * DAY).toISOString()
  const login = { password, failures: 0, locked: false, lastLogin, previousLogin: null }
  accounts.save({ id, user, login })

  for (const group of ['assessment', 'zodavavavi', 'training'] as const) {
    const data = person[group]
    if (data) writeGroup(id, group, data)
  }
  if (person.history) records.put(id, 'experience', person.history)
  for (const event of person.events ?? []) {
    checkIn(id, { checkedIn: true, favorite: false, addedToCalendar: false, ...event })
  }
  for (const key of person.silenced ?? []) records.put(id, SETTING + key, { enabled: false })
  for (const [name, [progress, goal]] of Object.entries(person.achievements ?? {})) {
    const completionDate = progress >= goal ? lastLogin : undefined
    records.put(id, begin(id, name, goal).sort, {
      ...begin(id, name, goal),
      progress,
      completionDate,
    })
  }
  for (const flight of person.flights ?? []) records.put(id, FLIGHT + flight.flightId, flight)
  for (const { daysAgo, read, ...news } of person.notifications ?? []) {
    notify(id, '', news, Date.now() - daysAgo * DAY, !read)
  }
  for (const lead of person.leads ?? []) plantDated(id, LEAD, lead)
  for (const referral of person.referrals ?? []) plantDated(id, REFERRAL, referral)
}

function plantDated(owner: string, prefix: string, record: { daysAgo: number }): void {
  const { daysAgo, ...rest } = record
  const time = Date.now() - daysAgo * DAY
  const createdAt = new Date(time).toISOString()
  records.put(owner, prefix + timeKey(time), { ...rest, createdAt, updatedAt: createdAt })
}

function plantRoom({ name, type, members, lines }: (typeof rooms)[number], index: number): void {
  const id = `room-${index + 1}`
  const ago = (minutes: number) => new Date(Date.now() - minutes * MINUTE).toISOString()
  records.put(id, ROOM, {
    name,
    type,
    createdBy: members[0],
    updatedAt: ago(lines.at(-1)?.[1] ?? 0),
  })
  for (const member of members) {
    const own = lines.findLast(([from]) => from === member)
    records.put(member, IN_ROOM + id, {})
    records.put(id, MEMBER + member, {
      status: 'active',
      lastTimeMessageRead: ago(own?.[1] ?? 9000),
    })
  }
  for (const [userId, minutes, message] of lines) {
    const key = MESSAGE + timeKey(Date.now() - minutes * MINUTE)
    records.put(id, key, { userId, message, updatedAt: ago(minutes) })
  }
}
