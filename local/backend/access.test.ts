/** @jest-environment node */
import { TestServices } from '../testServices'

/**
 * The rows share these services without a reset in between, which works as long as each request is
 * refused and changes nothing.
 */
const services = new TestServices()
beforeAll(() => services.start())
afterAll(() => services.stop())

const qrs = '/recruiting/qrs'
/**
 * Serves as the body of one request and fills the path of another, so both ask about the same
 * order.
 */
const summary = { weekGroupId: 'week-group-3-16', orderId: 'order-1' }

// The test takes the body as a rest parameter: Jest passes a `done` callback when a function
// declares more parameters than its row has values, and a rest parameter does not count. Rows of
// four thus leave it undefined.
test.each<[who: string, method: string, path: string, status: number, body?: object]>([
  // Needs a code that was mailed, also for the recruiter's own prospects.
  ['recruiter', 'GET', '/lead/referrals/any/piiData', 403],
  // Such keys reach personal data too.
  ['recruiter', 'PUT', `${qrs}/recruiter/accessForm/hidden`, 404],
  [
    'recruiter',
    'POST',
    `${qrs}/dropOffs`,
    404,
    { locationSort: 'qrLocation_1', qrSort: 'accessForm' },
  ],
  ['student', 'PUT', `${qrs}/recruiter/qr_vna_1/hidden`, 404],
  ['dep', 'GET', `${qrs}/recruiter`, 403],
  ['recruiter', 'GET', `${qrs}/unit`, 403],
  ['student', 'GET', '/lead/leads?userId=user-recruiter', 403],
  ['general', 'GET', '/user/users/user-dep/iftAttempts', 403],
  ['dep', 'GET', '/leaderboard/user/user-lena', 403],
  ['dep', 'GET', '/wenlo/weekGroups', 403],
  ['dep', 'POST', '/wenlo/orderSummary', 403, summary],
  ['dep', 'GET', `/wenlo/userOrders/${summary.weekGroupId}/${summary.orderId}`, 403],
])('%s may not %s %s', async (who, method, path, status, ...[body]) => {
  const { token } = await services.signIn(who)
  expect(await services.call(method, `/backend${path}`, { token, body })).toMatchObject({ status })
})
