import Constants from 'expo-constants'

/** Resolves a service's address for this device. */
export type ServiceAddress = (given: string) => string

const server = Constants.expoConfig?.hostUri?.split(':')[0]

/** To a phone, "localhost" is the machine that its development build was served from. */
export const serviceAddress: ServiceAddress = (given) =>
  server ? given.replace(/^(https?:\/\/)localhost\b/, `$1${server}`) : given
