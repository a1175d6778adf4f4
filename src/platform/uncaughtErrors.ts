export interface UncaughtErrors {
  /** Tells of every failure that nobody handled, for as long as the app runs. */
  watch(listener: (error: unknown) => void): void
}

interface ErrorUtils {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void
}

export const uncaughtErrors: UncaughtErrors = {
  watch(listener) {
    const { ErrorUtils } = globalThis as unknown as { ErrorUtils: ErrorUtils }
    const usual = ErrorUtils.getGlobalHandler()
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      listener(error)
      usual(error, isFatal)
    })
  },
}
