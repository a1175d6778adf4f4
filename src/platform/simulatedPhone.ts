import type { SimulatedPhone } from '#/platform/windowPhone'

/** A browser without simulation, for production. */
const noPhone: SimulatedPhone = {
  isThere: false,
  settings: {},
  set() {},
  record() {},
  watch: () => () => {},
}

/**
 * The device that browsers simulate in develop and staging builds, where developers and
 * tests hold it as `window.phone`. The condition is known when the app is built, so that a
 * production build has none of the code.
 */
export const simulatedPhone: SimulatedPhone =
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'production'
    ? noPhone
    : (require('#/platform/windowPhone') as typeof import('#/platform/windowPhone')).simulatedPhone
