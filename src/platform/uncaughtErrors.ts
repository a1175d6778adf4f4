export interface UncaughtErrors {
  /**
   * Tells of every failure that nobody handled, for as long as the app runs. After some the phone ends
   * the app, but not before the listener is done or has taken too long.
   */
  watch(listener: (error: unknown) => Promise<unknown>): void
}

/** How long the end of the app may be put off, in milliseconds. */
const LIMIT = 2000

interface ErrorUtils {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void
}

/** What the phones' engine tells of promises. */
interface HermesInternal {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean
    onUnhandled(id: number, reason: unknown): void
  }): void
}

export const uncaughtErrors: UncaughtErrors = {
  watch(listener) {
    const { ErrorUtils, HermesInternal } = globalThis as unknown as {
      ErrorUtils: ErrorUtils
      HermesInternal?: HermesInternal
    }
    const usual = ErrorUtils.getGlobalHandler()
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      const late = new Promise((resolve) => setTimeout(resolve, LIMIT))
      void Promise.race([listener(error), late]).finally(() => usual(error, isFatal))
    })
    // Only one can hear of rejected promises, and while developing the toolkit shows them.
    if (__DEV__) return
    HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_id, reason) => listener(reason),
    })
  },
}
