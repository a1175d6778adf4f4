import type { Awake } from '#/platform/awake'
import { simulatedPhone } from '#/platform/simulatedPhone'

let lock: Promise<WakeLockSentinel | undefined> | undefined

export const awake: Awake = {
  async keep(on) {
    simulatedPhone.record({ kind: 'awake', on })
    const former = await lock
    await former?.release()
    // A browser without the lock, or one that refuses it now, lets the screen go dark as ever.
    lock = on ? navigator.wakeLock?.request('screen').catch(() => undefined) : undefined
  },
}
