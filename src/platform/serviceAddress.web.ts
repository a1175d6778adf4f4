import type { ServiceAddress } from '#/platform/serviceAddress'

/** A path alone is a service beside the app; "localhost" is the machine that the page came from. */
export const serviceAddress: ServiceAddress = (given) =>
  given.startsWith('/')
    ? location.origin + given
    : given.replace(/^(https?:\/\/)localhost\b/, `$1${location.hostname}`)
