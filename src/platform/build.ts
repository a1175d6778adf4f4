import Constants from 'expo-constants'

/** What the build configuration says; the same on every target. */
export const build = {
  appVersion: Constants.expoConfig?.version ?? '0.0.0',
  sdkVersion: Constants.expoConfig?.sdkVersion ?? '',
  extra: (Constants.expoConfig?.extra ?? {}) as Readonly<Record<string, unknown>>,
}
