import type { UncaughtErrors } from '#/platform/uncaughtErrors'

export const uncaughtErrors: UncaughtErrors = {
  watch(listener) {
    window.addEventListener('error', ({ error }) => listener(error))
    window.addEventListener('unhandledrejection', ({ reason }) => listener(reason))
  },
}
