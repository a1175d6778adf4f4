export interface Awake {
  /** Keeps the screen from going dark while on. */
  keep(on: boolean): Promise<void>
}

export const awake: Awake = {
  async keep(on) {
    const { activateKeepAwakeAsync, deactivateKeepAwake } = await import('expo-keep-awake')
    await (on ? activateKeepAwakeAsync() : deactivateKeepAwake())
  },
}
