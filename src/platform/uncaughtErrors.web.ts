import type { UncaughtErrors } from '#/platform/uncaughtErrors'

export const uncaughtErrors: UncaughtErrors = {
  watch(listener) {
    // Some of these events are mere warnings of the browser, and bring no error.
    window.addEventListener('error', ({ error }) => error && listener(error))
    window.addEventListener('unhandledrejection', ({ reason }) => listener(reason))
  },
}
