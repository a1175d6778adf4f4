import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { accounts, existing, newUser } from '../backend/accounts.ts'
import { begin } from '../backend/achievements.ts'
import { joinRoom, MESSAGE, ROOM } from '../backend/chatrooms.ts'
import { connect, connectionBetween, setWaiting } from '../backend/connected.ts'
import { askToConnect } from '../backend/connections.ts'
import { checkIn } from '../backend/events.ts'
import { FLIGHT } from '../backend/flights.ts'
import { writeGroup } from '../backend/groups.ts'
import { LEAD, REFERRAL } from '../backend/leads.ts'
import { notify, SETTING } from '../backend/notifications.ts'
import { hash } from '../backend/passwords.ts'
import { empty } from '../store/database.ts'
import { files } from '../store/files.ts'
import { records, timeKey } from '../store/records.ts'
import { connections, type Person, people, rooms } from './people.ts'

const PASSWORD = 'Passw0rd!'
const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

const SEED = createHash('sha256')
  .update(readFileSync(join(import.meta.dirname, 'people.ts')))
  .digest('base64url')

/** Plants the seed at the first start. What people made of it since is theirs. */
export function plantOnce(): void {
  const planted = records.get<{ seed: string }>('service', 'planted')
  if (!planted) plant()
  else if (planted.seed !== SEED) {
    console.log(
      'There are new demo people. To meet them, delete .local: what you changed goes too.',
    )
  }
}

/** Back to the seed, whatever was there. Runs inside a transaction. */
export function plant(): void {
  empty()
  // One hash serves all: it takes longer than everything else here.
  const password = hash(PASSWORD)
  for (const person of people) plantPerson(person, password)
  connections.forEach(plantConnection)
  rooms.forEach(plantRoom)
  records.put('service', 'planted', { seed: SEED })
}

function plantPerson(person: Person, password: string): void {
  const { id } = person.user
  const avatar = person.avatar ? `${id}/${person.avatar}` : null
  const user = { ...newUser(person.user), avatar, ...person.user }
  if (avatar) {
    const bytes = readFileSync(join(import.meta.dirname, '../media/people', person.avatar ?? ''))
    files.put(`avatar/${avatar}`, { type: 'image/jpeg', bytes })
  }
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

function plantConnection([from, to, state]: (typeof connections)[number], index: number): void {
  const time = Date.now() - (connections.length - index) * DAY
  if (state === 'pending') return void askToConnect(existing(from).user, to, time)
  connect(from, to, 'accepted', time)
  const connection = connectionBetween(from, to)
  if (connection) setWaiting(connection, state === 'waiting')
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
    joinRoom(id, member, ago(own?.[1] ?? 9000))
  }
  for (const [userId, minutes, message] of lines) {
    const key = MESSAGE + timeKey(Date.now() - minutes * MINUTE)
    records.put(id, key, { userId, message, updatedAt: ago(minutes) })
  }
}
