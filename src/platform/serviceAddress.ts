import { type TurboModule, TurboModuleRegistry } from 'react-native'

/** Resolves a service's address for this device. */
export type ServiceAddress = (given: string) => string

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null }
}

/** The machine that a development build loads its code from. */
const server = __DEV__
  ? TurboModuleRegistry.get<SourceCode>('SourceCode')
      ?.getConstants()
      .scriptURL?.match(/^https?:\/\/([^:/]+)/)?.[1]
  : undefined

/** To a phone, "localhost" is itself, and not the machine that its development build came from. */
export const serviceAddress: ServiceAddress = (given) =>
  server ? given.replace(/^(https?:\/\/)(localhost|127\.0\.0\.1)\b/, `$1${server}`) : given
