import type { PlayedPhone } from '#/platform/windowPhone'

/** A browser and nothing played: what the people who use the app get. */
const noPhone: PlayedPhone = {
  isThere: false,
  settings: {},
  set() {},
  record() {},
  watch: () => () => {},
}

/**
 * The phone that a browser plays in develop and staging builds, where people at the console and
 * tests hold it as `window.phone`. The condition is known when the app is built, so that a
 * production build has none of the code.
 */
export const playedPhone: PlayedPhone =
  process.env.EXPO_PUBLIC_ENVIRONMENT === 'production'
    ? noPhone
    : (require('#/platform/windowPhone') as typeof import('#/platform/windowPhone')).playedPhone
