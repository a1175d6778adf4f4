/** @jest-environment node */
import type { ExpoConfig } from 'expo/config'

/**
 * 32 characters, all of them hexadecimal digits.
 */
const key = 'a1'.repeat(16)
const address = `https://${key}@reports.test/12`

/** The build configuration with these settings. */
function configure(settings: Record<string, string>): ExpoConfig {
  // The configuration reads its settings while it loads, so a cached module would answer with
  // those of an earlier call.
  jest.resetModules()
  const restore = jest.replaceProperty(process, 'env', {
    ...process.env,
    LOCAL_URL: 'http://localhost',
    ...settings,
  })
  try {
    return require('../app.config').default
  } finally {
    // Also runs when loading throws, as the last test expects; otherwise the settings would reach
    // the next case.
    restore.restore()
  }
}

test.each([
  ['production', address, address],
  // Native code would send reports in spite of the app's own settings.
  ['staging', address, undefined],
  ['production', '', undefined],
])(
  'a %s build with the reports address "%s" has the native address %s',
  (environment, given, dsn) => {
    const { plugins } = configure({ APP_ENVIRONMENT: environment, APP_REPORTS_URL: given })
    // Without the plugin, reporting is undefined and the next check fails.
    const [, reporting] = plugins?.find(([name]) => name === '@sentry/react-native') ?? []
    expect(reporting).toMatchObject({ disableAutoUpload: true })
    expect(reporting.options?.dsn).toBe(dsn)
  },
)

// In turn: no key, no path after the host, and a key with one character too many.
test.each([
  'https://reports.test/12',
  `https://${key}@reports.test`,
  `https://${key}x@reports.test/1`,
])('no build accepts the reports address %s', (given) => {
  expect(() => configure({ APP_REPORTS_URL: given })).toThrow('reportsUrl')
})
