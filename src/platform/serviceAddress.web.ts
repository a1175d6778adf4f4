import type { ServiceAddress } from '#/platform/serviceAddress'

const isThisMachine = /^(localhost|127\.0\.0\.1)$/.test(location.hostname)

/** 127.0.0.1 stands for foreign sites: on this machine, it must stay another host than the app's. */
const local = isThisMachine
  ? /^(https?:\/\/)localhost\b/
  : /^(https?:\/\/)(localhost|127\.0\.0\.1)\b/

/** A path alone is a service beside the app; a local address is the machine that the page came from. */
export const serviceAddress: ServiceAddress = (given) =>
  given.startsWith('/') ? location.origin + given : given.replace(local, `$1${location.hostname}`)
