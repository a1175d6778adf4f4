import type { Awake } from '#/platform/awake'
import { playedPhone } from '#/platform/playedPhone'

let lock: Promise<WakeLockSentinel | undefined> | undefined

export const awake: Awake = {
  async keep(on) {
    playedPhone.record({ kind: 'awake', on })
    const former = await lock
    await former?.release()
    // A browser without the lock, or one that refuses it now, lets the screen go dark as ever.
    lock = on ? navigator.wakeLock?.request('screen').catch(() => undefined) : undefined
  },
}
