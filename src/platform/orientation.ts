/** 0 unknown, 1 portrait, 2 portrait upside down, 3 landscape left, 4 landscape right. */
export type OrientationCode = 0 | 1 | 2 | 3 | 4

export interface Orientation {
  /** Lets the screen turn with the device. */
  unlock(): Promise<void>
  /** Holds the screen upright. */
  lockUpright(): Promise<void>
  watch(listener: (orientation: OrientationCode) => void): () => void
}

const library = () => import('expo-screen-orientation')

export const orientation: Orientation = {
  unlock: async () => (await library()).unlockAsync(),
  async lockUpright() {
    const { lockAsync, OrientationLock } = await library()
    await lockAsync(OrientationLock.PORTRAIT_UP)
  },
  watch(listener) {
    let subscription: { remove(): void } | undefined
    let isOver = false
    library().then(({ addOrientationChangeListener }) => {
      if (isOver) return
      subscription = addOrientationChangeListener(({ orientationInfo }) =>
        listener(orientationInfo.orientation),
      )
    })
    return () => {
      isOver = true
      subscription?.remove()
    }
  },
}
