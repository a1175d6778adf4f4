import type { Store } from 'redux'
import { selectSessionUserId } from '#/core/auth/selectors'
import { userIdOf } from '#/core/auth/tokens'
import { NOTIFICATION_TYPES, notificationAction } from '#/core/common/actions'
import { createIsLoadingSelector, selectCommon } from '#/core/common/selectors'
import { reporter } from '#/core/reporting/reporter'
import { action } from '#/core/requests/requestType'
import { storeActions } from '#/core/store/actions'
import { isObject, type States } from '#/core/store/revive'
import type { RootState } from '#/core/store/state'
import {
  hasSamePersistedFields,
  type PersistedSlice,
  readRecordAgain,
  readSlices,
  type SliceSnapshot,
  type Stores,
  writeSlice,
} from '#/core/store/storedSlice'
import { createPromiseQueue } from '#/platform/promiseQueue'

const WRITE_THROTTLE_MS = 250

const notSaved = {
  type: NOTIFICATION_TYPES.NEGATIVE,
  description:
    'Your latest changes could not be saved on this device. Free up some storage before you close the app.',
}

const selectIsResetting = createIsLoadingSelector(storeActions.RESET_STORE)

/** A reset that can't be written has a toast of its own. */
const selectIsResetReported = (state: RootState) =>
  selectIsResetting(state) ||
  selectCommon(state).notifications.some(({ failureOf }) => failureOf === storeActions.RESET_STORE)

/**
 * Persists chosen slices across restarts. Writes start after the restore, since earlier ones would
 * overwrite the stored state with initial values, and cover only the slices that have changed.
 */
export class Persistence {
  private readonly store: Store<RootState>
  private readonly slices: ReadonlyMap<string, PersistedSlice>
  private readonly stores: Stores
  private readonly initialStates: States
  /** What each slice held when it was last written. */
  private readonly written = new Map<string, SliceSnapshot>()
  private timer: ReturnType<typeof setTimeout> | undefined
  private readonly immediateNames: readonly string[]
  /** The states of the immediate slices that were written last, or whose write has begun. */
  private immediate: readonly unknown[] = []
  private hasFailed = false
  /** Resolves once the stored state is in the store, or has turned out to be unreadable. */
  readonly restored: Promise<void>
  /** Writes run one after another, the first after the restore. */
  private readonly enqueue = createPromiseQueue()

  constructor(store: Store<RootState>, slices: Record<string, PersistedSlice>, stores: Stores) {
    this.store = store
    this.initialStates = this.states()
    this.slices = new Map(Object.entries(slices).filter(([name]) => name in this.initialStates))
    this.immediateNames = [...this.slices].flatMap(([name, slice]) =>
      slice.immediate ? [name] : [],
    )
    this.stores = stores
    this.restored = this.enqueue(() => this.restore())
  }

  /**
   * Writes all changes so far at once, without a timer: phones can stop the timers of an app that
   * leaves the screen, and then end it.
   */
  readonly flush = () => {
    clearTimeout(this.timer)
    this.timer = undefined
    return this.enqueue(() => this.write())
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
      if (record.unreadable && this.slices.get(name)?.readLate) slices[name] = { isUnread: true }
      if (isForeign && !auth?.unreadable) record.stale = true
      if (this.states()[name] !== this.initialStates[name]) record.stale = true
    }
    // Recorded before any saga sees REHYDRATE: some change the state at once.
    const stop = this.store.subscribe(() => {
      stop()
      for (const [name, record] of found)
        if (!record.stale) this.written.set(name, this.snapshot(name))
    })
    this.rehydrate(slices)
    this.immediate = this.immediateStates()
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

  private snapshot(name: string): SliceSnapshot {
    const isPersonal = this.slices.get(name)?.personal
    const owner = isPersonal ? selectSessionUserId(this.store.getState()) : null
    return { state: this.states()[name], owner }
  }

  private immediateStates() {
    const states = this.states()
    return this.immediateNames.map((name) => states[name])
  }

  private readonly writeSoon = () => {
    const immediate = this.immediateStates()
    const changed = this.immediateNames.filter(
      (_, index) => immediate[index] !== this.immediate[index],
    )
    if (changed.length) {
      this.immediate = immediate
      this.flushInBackground(changed)
    } else {
      // Runs after every action: one timer finds the changes of many.
      this.timer ??= setTimeout(() => this.flushInBackground(), WRITE_THROTTLE_MS)
    }
  }

  /** Shows a toast when one of the `announced` slices can't be written. */
  private async flushInBackground(announced: readonly string[] = []) {
    try {
      await this.flush()
      this.hasFailed = false
    } catch (error) {
      // The next change retries the write; a full device would report each failure.
      if (!this.hasFailed) reporter.captureException(error)
      this.hasFailed = true
      const isLost = announced.some((name) => !this.written.has(name))
      if (isLost && !selectIsResetReported(this.store.getState()))
        this.store.dispatch(notificationAction(notSaved))
    }
  }

  private async write() {
    const failures: unknown[] = []
    for (const [name, slice] of this.slices) {
      try {
        await this.readIfUnread(name, slice)
        const snapshot = this.snapshot(name)
        const written = this.written.get(name)
        if (!written || hasChanged(slice, snapshot, written))
          await writeSlice(name, slice, this.stores, snapshot, written)
        // Also when nothing was written: equal references spare the next comparison the lists' content.
        this.written.set(name, snapshot)
      } catch (error) {
        // It may have been written in part, so that the next write must cover all of it.
        this.written.delete(name)
        failures.push(error)
      }
    }
    if (failures.length) throw failures[0]
  }

  private async readIfUnread(name: string, { readLate }: PersistedSlice) {
    const isUnread = () => {
      const state = this.states()[name]
      return isObject(state) && state.isUnread === true
    }
    if (!readLate || !isUnread()) return
    const stored = await readRecordAgain(name, this.stores)
    // A sign-out may have cleared the slice meanwhile.
    if (isUnread()) this.store.dispatch(action(readLate, { stored }))
  }
}

const hasChanged = (slice: PersistedSlice, present: SliceSnapshot, written: SliceSnapshot) =>
  present.owner !== written.owner ||
  (present.state !== written.state && !hasSamePersistedFields(slice, present.state, written.state))
