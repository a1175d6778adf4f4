export interface UncaughtErrors {
  /**
   * Reports every uncaught error and unhandled rejection, until the returned function is called. The
   * phone ends the app after a fatal one, but only once the listener has finished or timed out.
   */
  watch(listener: (error: unknown, isFatal: boolean) => Promise<unknown>): () => void
}

/** How long a report may delay the end of the app. */
const REPORT_TIMEOUT_MS = 2000

interface ErrorUtils {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void
}

/** Hermes' hook for unhandled promise rejections. */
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
    const defaultHandler = ErrorUtils.getGlobalHandler()
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      const timeout = new Promise((resolve) => setTimeout(resolve, REPORT_TIMEOUT_MS))
      void Promise.race([listener(error, isFatal === true), timeout]).finally(() =>
        defaultHandler(error, isFatal),
      )
    })
    // There can be only one rejection tracker: the next one replaces this. In development React Native
    // uses it for its warnings.
    if (!__DEV__)
      HermesInternal?.enablePromiseRejectionTracker?.({
        allRejections: true,
        onUnhandled: (_id, reason) => listener(reason, false),
      })
    return () => ErrorUtils.setGlobalHandler(defaultHandler)
  },
}
