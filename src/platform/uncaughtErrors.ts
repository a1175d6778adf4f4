import { Platform } from 'react-native'

export interface UncaughtErrors {
  /**
   * Reports every uncaught error and unhandled rejection, until the returned function is called. After a
   * fatal one iPhones end the app and Android reloads it, but only once the listener has finished or timed out.
   */
  watch(listener: (error: unknown, isFatal: boolean) => Promise<unknown>): () => void
}

/** How long a report may delay the end of the app. */
const REPORT_TIMEOUT_MS = 2000

/** A fault this soon after the start would come again after each reload. */
const START_MS = 10_000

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
    const startedAt = performance.now()
    const handle: typeof defaultHandler = (error, isFatal) => {
      const isStarting = performance.now() - startedAt < START_MS
      if (Platform.OS !== 'android' || __DEV__ || !isFatal || isStarting)
        return defaultHandler(error, isFatal)
      // The default handler would leave an empty screen: Expo drops the error that should end the app.
      void import('expo').then(({ reloadAppAsync }) => reloadAppAsync())
    }
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      const timeout = new Promise((resolve) => setTimeout(resolve, REPORT_TIMEOUT_MS))
      void Promise.race([listener(error, isFatal === true), timeout]).finally(() =>
        handle(error, isFatal),
      )
    })
    // There can be only one rejection tracker: the next one replaces this. In development React Native
    // uses it for its warnings.
    if (!__DEV__)
      HermesInternal?.enablePromiseRejectionTracker?.({
        allRejections: true,
        onUnhandled: (_id, reason) => listener(reason, false),
      })
    // The reporting client, which takes over, calls the handler that it finds.
    return () => ErrorUtils.setGlobalHandler(handle)
  },
}
