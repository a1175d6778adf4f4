import type { Store } from 'redux'
import { selectSessionUserId } from '#/core/auth/selectors'
import { userIdOf } from '#/core/auth/tokens'
import { reporter } from '#/core/reporting/reporter'
import { action } from '#/core/requests/requestType'
import { storeActions } from '#/core/store/actions'
import type { States } from '#/core/store/revive'
import type { RootState } from '#/core/store/state'
import {
  type PersistedSlice,
  readSlices,
  type SliceSnapshot,
  type Stores,
  writeSlice,
} from '#/core/store/storedSlice'

/** How long changes are gathered before they are written, in milliseconds. */
const WRITE_THROTTLE_MS = 250

/**
 * Keeps chosen slices across restarts. Nothing is written before what was stored is back in the
 * store, and only what has changed is written.
 */
export class Persistence {
  private readonly store: Store<RootState>
  private readonly slices: ReadonlyMap<string, PersistedSlice>
  private readonly stores: Stores
  private readonly atStart: States
  private readonly held = new Map<string, SliceSnapshot>()
  private timer: ReturnType<typeof setTimeout> | undefined
  private hasFailed = false
  /** How many are waiting for everything to be written. */
  private pendingFlushes = 0
  private goOn = () => {}
  /** When what was stored is back in the store, or known to be lost. */
  readonly restored: Promise<void>
  /** Every writing waits for the one before it, and the first for the restore. */
  private writeQueue: Promise<void>

  constructor(store: Store<RootState>, slices: Record<string, PersistedSlice>, stores: Stores) {
    this.store = store
    this.atStart = this.states()
    this.slices = new Map(Object.entries(slices).filter(([name]) => name in this.atStart))
    this.stores = stores
    this.restored = this.restore()
    this.writeQueue = this.restored
  }

  /**
   * Writes at once what has changed until now. It waits for no clock: some phones stop them for an app
   * that leaves the screen, and may end it there.
   */
  readonly flush = async () => {
    this.pendingFlushes++
    this.goOn()
    try {
      await this.save()
    } finally {
      this.pendingFlushes--
    }
  }

  /** Writes what has changed until now, beside whatever else goes on. */
  save() {
    clearTimeout(this.timer)
    this.timer = undefined
    const written = this.writeQueue.then(() => this.write())
    this.writeQueue = written.catch(() => undefined)
    return written
  }

  private readonly yieldToEventLoop = async () => {
    if (this.pendingFlushes) return
    await new Promise<void>((resolve) => {
      this.goOn = resolve
      setTimeout(resolve)
    })
  }

  private states() {
    return this.store.getState() as unknown as States
  }

  private async restore() {
    const found = await readSlices(this.slices, this.stores)
    const auth = found.get('auth')
    const owner = auth?.stored?.refreshToken ? userIdOf(auth.stored) : null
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

  private present(name: string): SliceSnapshot {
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
    // Heard after every action, so what has changed is looked up later, for many at once.
    this.timer ??= setTimeout(() => {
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
    }, WRITE_THROTTLE_MS)
  }

  private async write() {
    const failures: unknown[] = []
    for (const [name, slice] of this.slices) {
      if (!this.hasChanged(name)) continue
      const present = this.present(name)
      try {
        const held = this.held.get(name)
        await writeSlice(name, slice, this.stores, present, held, this.yieldToEventLoop)
        this.held.set(name, present)
      } catch (error) {
        // Who knows how much of it was written: next time all of it is.
        this.held.delete(name)
        failures.push(error)
      }
    }
    if (failures.length) throw failures[0]
  }
}
