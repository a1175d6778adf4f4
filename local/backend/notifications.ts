/*
 * Keeps each user's notifications, their settings and the phones that receive pushes. `notify` is
 * the way in for news: it looks at the setting, stores the notification, then sends a push to each
 * registered phone. The endpoints list, mark and delete what it stored, and register or remove
 * phones. A phone is recorded twice, under its user and under `devices`, and both entries have to
 * change together.
 */
import { fields, filled, flag, list, nullable, optional, text } from '../server/check.ts'
import { anyone, get, post, put, remove } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { records, timeKey } from '../store/records.ts'
import type { User } from './accounts.ts'
import { type Caller, self, signedIn } from './callers.ts'
import { send } from './outbox.ts'
import { cursorIn, paged } from './paged.ts'

interface Notification {
  title: string
  message: string
  createdAt: string
  unread: boolean
  data: { notificationType: string; notificationId: string }
}

const NOTIFICATION = 'notification_'
/**
 * Under the user, the key holds the push token and the record its session; under `devices`, the
 * token leads back to the user. The second entry is how a new sign-in finds the former holder.
 */
const DEVICE = 'device_'
export const SETTING = 'setting_'
const PAGE = 20

export const notificationEndpoints = [
  post('/pushNotifications', signedIn, fields({ pushToken: filled(500) }), ({ caller, body }) => {
    const holder = records.get<{ userId: string }>('devices', body.pushToken)
    // A phone belongs to the user who signed in on it last, and to that session.
    if (holder) records.remove(holder.userId, DEVICE + body.pushToken)
    records.put('devices', body.pushToken, { userId: caller.id })
    records.put(caller.id, DEVICE + body.pushToken, { session: caller.claims.session })
    // The refusal comes after the writes on purpose of order: registering the same phone again
    // still stores the current session, which forgetOtherDevices compares later.
    if (holder?.userId === caller.id) throw new HttpError(409, 'This device is registered already')
  }),

  post(
    '/pushNotifications/massNotifications',
    anyone,
    fields({
      email: optional(nullable(text())),
      pushToken: optional(nullable(text(500))),
      userId: optional(nullable(text())),
    }),
    ({ body }) => {
      // An empty or null push token falls through to the email address; with neither, nothing is
      // stored.
      const address = body.pushToken || body.email
      if (address) records.put('massNotifications', address, body)
    },
  ),

  get('/pushNotifications/notifications', signedIn, ({ caller, query, origin }) => {
    const page = records.page<Notification>(caller.id, NOTIFICATION, PAGE, cursorIn(query))
    // The origin is added on reading, so stored paths stay valid when the server is reached under
    // another address.
    return paged({ ...page, items: page.items.map((item) => withAddress(item, origin)) })
  }),

  put('/pushNotifications/notifications/markRead', signedIn, list(text()), ({ caller, body }) =>
    body
      .map((sort) => own(caller.id, sort))
      .filter((each) => each !== null)
      .map((each) => records.put(caller.id, each.sort, { ...each, unread: false })),
  ),

  remove('/pushNotifications/notifications/delete', signedIn, ({ caller, query }) => {
    // Without `ids` this splits an empty text into one empty key, which `own` turns down, so
    // nothing is removed.
    for (const sort of (query.get('ids') ?? '').split(',')) {
      if (own(caller.id, sort)) records.remove(caller.id, sort)
    }
  }),

  get('/pushNotifications/:id/settings', self, ({ path }) =>
    Object.fromEntries(
      records
        .list<{ enabled: boolean }>(path.id, SETTING)
        .map(({ sort, enabled }) => [sort.slice(SETTING.length), enabled]),
    ),
  ),

  put(
    '/pushNotifications/:id/settings',
    self,
    fields({ isEnabled: flag, settingType: filled() }),
    ({ path, body }) => {
      if (!/^[a-z]+$/i.test(body.settingType)) throw new HttpError(400, 'There is no such setting')
      // The answer joins key and state: switching on `news` returns `setting_news_ENABLED`, while
      // the record itself holds a boolean.
      const { sort } = records.put(path.id, SETTING + body.settingType, { enabled: body.isEnabled })
      return { id: path.id, sort: `${sort}_${body.isEnabled ? 'ENABLED' : 'DISABLED'}` }
    },
  ),

  remove('/pushNotifications/:token', signedIn, ({ caller, path }) => {
    // The caller's own entry goes first. If there is none, the 404 leaves `devices` untouched, so
    // nobody can unregister a phone that is held by another user.
    if (!records.remove(caller.id, DEVICE + path.token)) {
      throw new HttpError(404, 'This device is not registered')
    }
    records.remove('devices', path.token)
  }),
]

/** The seed names pages of the web site by their path. */
function withAddress({ data, ...item }: Notification, origin: string) {
  const whole = (value: unknown) =>
    typeof value === 'string' && value.startsWith('/site/') ? origin + value : value
  const entries = Object.entries(data).map(([name, value]) => [name, whole(value)])
  return { ...item, data: Object.fromEntries(entries) }
}

/**
 * The prefix test keeps keys sent by a client to notifications; without it, the same calls could
 * reach the user's settings, devices or leads.
 */
const own = (owner: string, sort: string) =>
  sort.startsWith(NOTIFICATION) ? records.get<Notification>(owner, sort) : null

interface News {
  title: string
  message: string
  /** `notificationType`, and what opening it needs. */
  data: { notificationType: string; [field: string]: unknown }
}

/** Puts it into the person's list and sends it to their phones, unless they switched it off. */
export function notify(
  userId: string,
  setting: string,
  news: News,
  at = Date.now(),
  unread = true,
): void {
  // A setting that was never stored counts as on. Switched off, the news is not even listed.
  if (records.get<{ enabled: boolean }>(userId, SETTING + setting)?.enabled === false) return
  // One moment gives both the key and createdAt, so a caller that passes an earlier `at` gets an
  // entry dated to match.
  const notificationId = timeKey(at)
  const data = { ...news.data, notificationId }
  const createdAt = new Date(at).toISOString()
  records.put(userId, NOTIFICATION + notificationId, { ...news, data, createdAt, unread })
  for (const { sort } of records.list(userId, DEVICE)) {
    send({ kind: 'push', to: sort.slice(DEVICE.length), subject: news.title, text: news.message })
  }
}

/** Phones whose session was ended by a change of the password get nothing any more. */
export function forgetOtherDevices({ id, claims }: Caller): void {
  for (const { sort, session } of records.list<{ session: string }>(id, DEVICE)) {
    // The session that made the change keeps its phone; the others lose both entries.
    if (session === claims.session) continue
    records.remove(id, sort)
    records.remove('devices', sort.slice(DEVICE.length))
  }
}

/** Phones of a deleted account get nothing any more. */
export function forgetDevices({ id, email }: User): void {
  for (const { sort } of records.list(id, DEVICE)) {
    const token = sort.slice(DEVICE.length)
    records.remove('devices', token)
    // These records are keyed by push token or by email address, so both kinds of key are removed.
    records.remove('massNotifications', token)
  }
  records.remove('massNotifications', email)
}
