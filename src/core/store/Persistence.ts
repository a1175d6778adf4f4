import type { RecordOf } from 'immutable'
import type { Store } from 'redux'
import { selectSessionUserId } from '#/core/auth/selectors'
import { userIdOf } from '#/core/auth/tokens'
import { reporter } from '#/core/reporting/reporter'
import { action } from '#/core/requests/requestType'
import { storeActions } from '#/core/store/actions'
import { stringifyInTurns } from '#/core/store/json'
import { isObject, type States } from '#/core/store/revive'
import type { RootState } from '#/core/store/state'
import type { KeyValueStore } from '#/platform/keyValueStore'
import type { SecureStore } from '#/platform/secureStore'

/** How a slice is kept on the device. */
export interface PersistedSlice {
  /** Its contents belong to the person who is signed in, and nobody else gets to see them. */
  personal?: boolean
  /** Fields, all of them texts, that only the secure store may hold. */
  secrets?: readonly string[]
  /** Fields that are never stored. */
  passing?: readonly string[]
}

export interface Stores {
  keyValueStore: KeyValueStore
  secureStore: SecureStore
}

/** A slice's state, and the user whose it is when it is personal. */
interface Held {
  state: unknown
  owner: string | null
}

interface Found {
  stored?: States
  owner: string | null
  /** The record holds what should not be in it, and has to be written anew. */
  stale: boolean
  /** Something could not be read. It may be readable at the next start, so it is left alone. */
  unreadable: boolean
}

/** How long changes are gathered before they are written, in milliseconds. */
const GATHERING = 250

const keyOf = (slice: string) => `root.${slice}`
const secretKeyOf = (slice: string, field: string) => `root.${slice}.${field}`

/**
 * Keeps chosen slices across restarts. Nothing is written before what was stored is back in the
 * store, and only what has changed is written.
 */
export class Persistence {
  private readonly store: Store<RootState>
  private readonly slices: ReadonlyMap<string, PersistedSlice>
  private readonly stores: Stores
  private readonly atStart: States
  private readonly held = new Map<string, Held>()
  private timer: ReturnType<typeof setTimeout> | undefined
  private hasFailed = false
  /** How many are waiting for everything to be written. */
  private hurried = 0
  private goOn = () => {}
  /** When what was stored is back in the store, or known to be lost. */
  readonly restored: Promise<void>
  /** Every writing waits for the one before it, and the first for the restore. */
  private busy: Promise<void>

  constructor(store: Store<RootState>, slices: Record<string, PersistedSlice>, stores: Stores) {
    this.store = store
    this.atStart = this.states()
    this.slices = new Map(Object.entries(slices).filter(([name]) => name in this.atStart))
    this.stores = stores
    this.restored = this.restore()
    this.busy = this.restored
  }

  /**
   * Writes at once what has changed until now. It waits for no clock: some phones stop them for an app
   * that leaves the screen, and may end it there.
   */
  readonly flush = async () => {
    this.hurried++
    this.goOn()
    try {
      await this.save()
    } finally {
      this.hurried--
    }
  }

  /** Writes what has changed until now, beside whatever else goes on. */
  save() {
    clearTimeout(this.timer)
    this.timer = undefined
    const written = this.busy.then(() => this.write())
    this.busy = written.catch(() => undefined)
    return written
  }

  private readonly othersTurn = async () => {
    if (this.hurried) return
    await new Promise<void>((resolve) => {
      this.goOn = resolve
      setTimeout(resolve)
    })
  }

  private states() {
    return this.store.getState() as unknown as States
  }

  private async restore() {
    const names = [...this.slices.keys()]
    const texts = this.stores.keyValueStore.getMany(names.map(keyOf))
    const found = new Map(
      await Promise.all(names.map(async (name) => [name, await this.read(name, texts)] as const)),
    )
    const auth = found.get('auth')
    const owner = userIdOf(auth?.stored ?? {})
    const slices: Record<string, unknown> = {}
    for (const [name, record] of found) {
      const isForeign = this.slices.get(name)?.personal && record.owner !== owner
      if (record.stored && !isForeign) slices[name] = record.stored
      if (isForeign && !auth?.unreadable) record.stale = true
      if (this.states()[name] !== this.atStart[name]) record.stale = true
    }
    // Compared before any task hears of the restore: some change the state at once.
    const stop = this.store.subscribe(() => {
      stop()
      for (const [name, record] of found) if (!record.stale) this.held.set(name, this.present(name))
    })
    this.rehydrate(slices)
    this.store.subscribe(this.writeSoon)
    this.writeSoon()
  }

  private rehydrate(slices: States) {
    try {
      this.store.dispatch(action(storeActions.REHYDRATE, { slices }))
    } catch (error) {
      reporter.captureException(error)
      this.store.dispatch(action(storeActions.REHYDRATE, { slices: {} }))
    }
  }

  private async read(name: string, texts: Promise<ReadonlyMap<string, string>>): Promise<Found> {
    const { secrets = [], passing = [] } = this.slices.get(name) ?? {}
    const found: Found = { owner: null, stale: false, unreadable: false }
    const attempt = async <T>(reading: () => Promise<T>) => {
      try {
        return await reading()
      } catch {
        // What the failure says may quote the record.
        reporter.captureException(new Error(`The stored slice ${name} could not be read`))
        found.unreadable = true
        return undefined
      }
    }

    const record = await attempt(async () => {
      const text = (await texts).get(keyOf(name))
      return text === undefined ? undefined : parseRecord(text)
    })
    if (record) {
      const fields = Object.entries(record.state)
      found.owner = record.owner
      found.stale = fields.some(([field]) => [...secrets, ...passing].includes(field))
      found.stored = Object.fromEntries(fields.filter(([field]) => !passing.includes(field)))
    }
    // Some phones keep the secrets of an app that is deleted. Installed anew, it knows nobody.
    const isNew = !record && !found.unreadable
    const { secureStore } = this.stores
    const held = await Promise.all(
      secrets.map((field) => attempt(() => secureStore.get(secretKeyOf(name, field)))),
    )
    for (const [index, field] of secrets.entries()) {
      const secret = held[index]
      if (secret && isNew) found.stale = true
      else if (secret) found.stored = { ...found.stored, [field]: secret }
    }
    return found
  }

  private present(name: string): Held {
    const isPersonal = this.slices.get(name)?.personal
    const owner = isPersonal ? selectSessionUserId(this.store.getState()) : null
    return { state: this.states()[name], owner }
  }

  private hasChanged(name: string) {
    const held = this.held.get(name)
    const { state, owner } = this.present(name)
    return state !== held?.state || owner !== held?.owner
  }

  private readonly writeSoon = () => {
    if (this.timer || ![...this.slices.keys()].some((name) => this.hasChanged(name))) return
    this.timer = setTimeout(() => {
      this.save().then(
        () => {
          this.hasFailed = false
        },
        (error) => {
          // Tried again after every further change, told once.
          if (!this.hasFailed) reporter.captureException(error)
          this.hasFailed = true
        },
      )
    }, GATHERING)
  }

  private async write() {
    const failures: unknown[] = []
    for (const name of this.slices.keys()) {
      if (!this.hasChanged(name)) continue
      const present = this.present(name)
      try {
        await this.writeSlice(name, present, this.held.get(name))
        this.held.set(name, present)
      } catch (error) {
        // Who knows how much of it was written: next time all of it is.
        this.held.delete(name)
        failures.push(error)
      }
    }
    if (failures.length) throw failures[0]
  }

  private async writeSlice(name: string, present: Held, held: Held | undefined) {
    const { keyValueStore, secureStore } = this.stores
    const { secrets = [], passing = [] } = this.slices.get(name) ?? {}
    const fields = fieldsOf(present.state)
    const heldFields = held && fieldsOf(held.state)
    for (const field of secrets) {
      const secret = fields[field]
      if (heldFields && heldFields[field] === secret) continue
      const key = secretKeyOf(name, field)
      await (typeof secret === 'string' ? secureStore.set(key, secret) : secureStore.remove(key))
    }
    for (const field of [...secrets, ...passing]) delete fields[field]
    const text = await stringifyInTurns({ owner: present.owner, state: fields }, this.othersTurn)
    await keyValueStore.set(keyOf(name), text)
  }
}

const fieldsOf = (state: unknown) => (state as RecordOf<{ [field: string]: unknown }>).toObject()

function parseRecord(text: string) {
  const record: unknown = JSON.parse(text)
  if (!isObject(record) || !isObject(record.state)) throw new Error('Not a record')
  return { state: record.state, owner: typeof record.owner === 'string' ? record.owner : null }
}
