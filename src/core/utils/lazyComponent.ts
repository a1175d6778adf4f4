import { type ComponentType, lazy } from 'react'

/** How long after a failure the next attempt is made, in milliseconds. */
const PAUSE = 1000

/** Loads code that the app can't do without. Without a network, a browser gets it once there is one. */
export async function retryUntilLoaded<T>(load: () => Promise<T>): Promise<T> {
  while (true) {
    try {
      return await load()
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE))
    }
  }
}

/** A component whose code comes when it is first drawn. It needs a `Suspense` around it. */
export const lazyComponent = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await retryUntilLoaded(load) }))
