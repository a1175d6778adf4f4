import { LocalStorageService } from '#/core/device/LocalStorageService'

const DEP_LETTER = 'DEP_LETTER'

/** Whether somebody has closed the letter on this device, whoever is signed in. */
export const seenLetter = {
  remember: () => LocalStorageService.set(DEP_LETTER, JSON.stringify({ seen: true })),
  /** Fails when the device can't tell. */
  async isKnown(): Promise<boolean> {
    const stored = JSON.parse((await LocalStorageService.get(DEP_LETTER)) ?? 'null')
    return stored?.seen === true
  },
}
