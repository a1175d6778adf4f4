/** @jest-environment node */
import { TestServices } from '../testServices'

/**
 * One run of the services answers all the rows below.
 */
const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())

// The first row shows that a real file is found, so the refusals come from the path itself. The
// last asks for the folder, which is no file.
test.each([
  ['/media/gate.jpg', 200],
  ['/media/../../package.json', 400],
  ['/media/%2e%2e/%2e%2e/package.json', 400],
  ['/media/..%00/..%00/package.json', 400],
  ['/media/.%00./.%00./package.json', 400],
  ['/site/service/images/..%2f..%2fmain.ts', 400],
  ['/media', 404],
])('only files under the folder are served: %s is answered %i', async (path, status) => {
  expect((await services.call('GET', path)).status).toBe(status)
})
