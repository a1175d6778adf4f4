import { type ComponentType, lazy } from 'react'

/** In milliseconds. */
const RETRY_DELAY = 1000

/** Loads a code chunk, and retries until a browser that is offline has a network again. */
export async function retryUntilLoaded<T>(load: () => Promise<T>): Promise<T> {
  while (true) {
    try {
      return await load()
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY))
    }
  }
}

/** A component whose code loads when it is first rendered. Needs a `Suspense` boundary. */
export const lazyComponent = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({ default: await retryUntilLoaded(load) }))
