import type { ExpoConfig } from 'expo/config'

const config: ExpoConfig = {
  name: 'Vantor',
  slug: 'vantor',
  scheme: 'vantor',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  ios: { bundleIdentifier: 'org.vantor.app' },
  android: { package: 'org.vantor.app' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
}

export default config
