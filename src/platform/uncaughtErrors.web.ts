import type { UncaughtErrors } from '#/platform/uncaughtErrors'

export const uncaughtErrors: UncaughtErrors = {
  watch(listener) {
    const stop = new AbortController()
    const { signal } = stop
    // Some of these events are mere warnings of the browser, and bring no error.
    const onError = ({ error }: ErrorEvent) => error && listener(error, true)
    window.addEventListener('error', onError, { signal })
    window.addEventListener('unhandledrejection', ({ reason }) => listener(reason, true), {
      signal,
    })
    return () => stop.abort()
  },
}
