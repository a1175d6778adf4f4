import { test as base } from '@playwright/test'
import { buildWeb } from '../tools/buildWeb.ts'
import { Phone } from './phone.ts'
import { type Services, startServices } from './services.ts'

export { expect } from '@playwright/test'

interface Worker {
  /** A file whose component `App` is tested in place of the app: `test.use({ alone: FILE })`. */
  alone: string | undefined
  services: Services
}

/**
 * Browser tests take from here what they need: `page` at phone size with the app open, `phone` to
 * handle it, `services` to look behind it. Tests of one worker share its services, one after the
 * other, and each begins with their seed.
 */
export const test = base.extend<{ phone: Phone }, Worker>({
  alone: [undefined, { option: true, scope: 'worker' }],
  services: [
    async ({ alone }, use) => {
      const services = await startServices(await buildWeb(alone))
      await use(services)
      await services.stop()
    },
    { scope: 'worker', timeout: 600_000 },
  ],
  baseURL: async ({ services }, use) => use(services.url),
  page: async ({ page, services }, use) => {
    await services.reset()
    await page.goto('/')
    await use(page)
  },
  phone: async ({ page }, use) => use(new Phone(page)),
})
