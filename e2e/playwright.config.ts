import { defineConfig } from '@playwright/test'
import { chromiumPath } from '../tools/chromium.ts'

export default defineConfig({
  testDir: '.',
  testMatch: '**/*.test.ts',
  outputDir: '../test-results',
  globalSetup: './build.ts',
  fullyParallel: true,
  workers: Number(process.env.E2E_WORKERS) || '75%',
  forbidOnly: Boolean(process.env.CI),
  // No test is about the machine's speed: a busy one gets the time that it needs.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    deviceScaleFactor: 2,
    locale: 'en-US',
    timezoneId: 'America/Chicago',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: chromiumPath() },
  },
})
