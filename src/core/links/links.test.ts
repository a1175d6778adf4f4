/*
 * Runs the link handlers against spied browser, alert and analytics objects, and compares what was
 * asked, logged and opened. The handlers return before their promises finish, so most tests wait
 * for `settle` before they check. The spies are shared by all tests and get their answers anew
 * before each one.
 */
import { analytics } from '#/core/analytics/client'
import { handleOpenLink, handleOpenLinkInBrowser } from '#/core/links/links'
import { applyNowAndNavigate, handleReferAFriend } from '#/core/links/referral'
import { reporter } from '#/core/reporting/reporter'
import { alert } from '#/platform/alert'
import { browser } from '#/platform/browser'

const open = jest.spyOn(browser, 'open')
const openInSystem = jest.spyOn(browser, 'openInSystem')
const ask = jest.spyOn(alert, 'show')
const track = jest.spyOn(analytics, 'track')
const log = jest.fn()

beforeEach(() => {
  jest.resetAllMocks()
  // The openers chain `.catch` on these results, so a spy without a promise would break them. The
  // 1 answers the confirmation with "Continue"; a test that cancels answers 0.
  open.mockResolvedValue()
  openInSystem.mockResolvedValue()
  ask.mockResolvedValue(1)
})

/**
 * A timer fires only after the pending promise callbacks, so the confirmation and the opening that
 * follows it are done by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve))

// [link, host in the confirmation, label in analytics]
test.each<[string, string | null, string]>([
  ['https://site.test/share/app?token=x#y', null, 'https://site.test/share/app'],
  ['HTTPS://SITE.TEST/a', null, 'https://site.test/a'],
  ['http://site.test/a', null, 'http://site.test/a'],
  ['https://cms.test/api/chatroom-files/1?token=x', null, 'https://cms.test/api/chatroom-files/1'],
  ['https://www.service.test/jobs', null, 'https://www.service.test/jobs'],
  ['https://video.test/watch?v=1', null, 'https://video.test/watch?v=1'],
  ['https://video.test/watch?v=1&t=2', 'video.test', 'https://video.test/watch?v=1&t=2'],
  ['https://deep.site.test/', 'deep.site.test', 'https://deep.site.test/'],
  ['https://site.test:8443/a?b', 'site.test:8443', 'https://site.test:8443/a?b'],
  ['https://api.test/user/users/1?x=y', 'api.test', 'https://api.test/user/users/1'],
  ['mailto:ann@home.test', 'ann@home.test', 'mailto:'],
  ['tel:5550100', '5550100', 'tel:'],
])('%s confirms the host %p and is logged as %s', async (link, host, known) => {
  // Hosts are compared whole: a subdomain or a port makes another host, so deep.site.test and
  // site.test:8443 both ask. The video link passes by its full address, and `&t=2` is enough to
  // lose that.
  handleOpenLink(link, log)
  await settle()
  expect(log).toHaveBeenCalledWith({ category: 'EXTERNAL_LINK', action: 'CLICK', label: known })
  expect(ask.mock.calls.map(([{ message }]) => message)).toEqual(
    host ? [`Are you sure you want to leave Vantor and go to ${host}?`] : [],
  )
  expect(track.mock.calls).toEqual([['EXTERNAL_LINK', { url: known }]])
  // The link is opened once and as written, even where the label is normalized. Mail and phone
  // links reach `openInSystem` through `openWebBrowser`, which hands them on before tracking, so
  // they are tracked once too.
  expect((link.toLowerCase().startsWith('http') ? open : openInSystem).mock.calls).toEqual([[link]])
})

test.each([
  ['site.test/page?a=b:c', 'https://site.test/page?a=b:c', 0],
  [' WWW.Away.test ', 'https://WWW.Away.test', 1],
  ['away.test#@home', 'https://away.test#@home', 1],
])('%p, without a scheme, opens %s', async (link, address, questions) => {
  // Both handlers run, so a link that asks once per handler asks twice in all.
  for (const handle of [handleOpenLink, handleOpenLinkInBrowser]) handle(link)
  await settle()
  expect([open.mock.calls, openInSystem.mock.calls]).toEqual([[[address]], [[address]]])
  expect(ask).toHaveBeenCalledTimes(2 * questions)
})

// With a port or a user the text isn't taken for a bare host and gets no scheme:
// "site.test:8443/page" then parses with the scheme "site.test:", which isn't allowed. The URL
// parser drops the line break in "java\nscript:".
test.each([
  'javascript:alert(1)',
  ' javascript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,x',
  'file:///etc/passwd',
  'intent://site.test#Intent;end',
  'javascript://site.test/%0aalert(1)',
  'site.test:8443/page',
  'ann@site.test',
  'page',
  '/page',
  '',
])('%p opens nothing and is reported', async (link) => {
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  for (const handle of [handleOpenLink, handleOpenLinkInBrowser]) handle(link, log)
  await settle()
  for (const mock of [open, openInSystem, ask, track]) expect(mock).not.toHaveBeenCalled()
  // The click is logged before the address is checked, hence an event without a label from each
  // handler.
  expect(log.mock.calls.map(([{ label }]) => label)).toEqual([undefined, undefined])
  expect(report).toHaveBeenCalledTimes(2)
})

test('the confirmation can be cancelled', async () => {
  ask.mockResolvedValue(0)
  handleOpenLinkInBrowser('https://away.test')
  await settle()
  expect(openInSystem).not.toHaveBeenCalled()
  expect(track).not.toHaveBeenCalled()
})

test('an in-app browser that is already open is replaced', async () => {
  const report = jest.spyOn(reporter, 'captureException').mockReturnValue()
  const dismiss = jest.spyOn(browser, 'dismiss').mockResolvedValue()
  const busy = new Error('Another WebBrowser is already being presented.')
  // Each attempt fails, so the second rejection must end in the report: two openings, one
  // dismissal and no further retry.
  open.mockRejectedValue(busy)
  handleOpenLink('https://site.test/')
  await settle()
  expect([open, dismiss].map((mock) => mock.mock.calls.length)).toEqual([2, 1])
  expect(report).toHaveBeenCalledWith(busy)
})

const user = {
  id: 'u1',
  email: 'ann@home.test',
  firstName: 'Ann',
  lastName: 'O’Neil',
  kmnIdentification: '1234567890',
}

// Needs no `settle`: site.test is on the allow list, so the form opens within the call.
test('the referrer is sent to the referral form, but not to analytics', () => {
  handleReferAFriend(log, 'FILL_AND_SUBMIT_PRESSED', undefined, user)
  expect(open).toHaveBeenCalledWith(
    'https://site.test/referral?referAFriend=true&referrerEmailAddress=ann%40home.test&referrerFirstName=Ann&referrerLastName=O%E2%80%99Neil&referrerKmnIdentification=1234567890',
  )
  expect(log).toHaveBeenCalledWith({
    category: 'REFER_A_FRIEND',
    action: 'FILL_AND_SUBMIT_PRESSED',
    label: 'https://site.test/referral',
    value: { referAFriend: true, userLoggedIn: true },
  })
  expect(track).toHaveBeenCalledWith('EXTERNAL_LINK', { url: 'https://site.test/referral' })

  applyNowAndNavigate()
  expect(open).toHaveBeenLastCalledWith('https://site.test/referral')
})
