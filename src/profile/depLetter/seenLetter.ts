import { deviceRecord } from '#/core/device/deviceRecord'

const letter = deviceRecord('DEP_LETTER', { seen: false })

/** Whether the letter was closed on this device, by any user. */
export const seenLetter = {
  remember: () => letter.change(() => ({ seen: true })),
  /** Rejects when the store can't be read. */
  isKnown: async () => (await letter.read()).seen === true,
}
