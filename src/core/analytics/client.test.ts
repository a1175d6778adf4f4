import { analytics } from '#/core/analytics/client'
import { answerRequests } from '#/testing/services'

test('sends events in batches, and retries them only for the same user', async () => {
  jest.useFakeTimers()
  let isOnline = false
  const sent = answerRequests(() => (isOnline ? { body: '{}' } : new TypeError('No network')))
  const pass = () => jest.advanceTimersByTimeAsync(1000)
  const names = () =>
    sent.map(({ body }) => (body as { name: string }[]).map(({ name }) => name).join())

  analytics.track('too early', {})
  analytics.init({ apiKey: 'key', endpoint: 'https://analytics.test', appVersion: '2.4.0' })
  analytics.track('a', { value: 1, label: undefined })
  analytics.track('b', {})
  await pass()
  isOnline = true
  analytics.track('c', {})
  await pass()
  await pass()
  expect(names()).toEqual(['a,b', 'a,b,c'])
  expect(sent[1]).toMatchObject({
    headers: { 'X-Api-Key': 'key' },
    body: [{ name: 'a', properties: { value: 1 }, appVersion: '2.4.0' }, {}, {}],
  })

  isOnline = false
  analytics.track('d', {})
  analytics.changeUser()
  await pass()
  isOnline = true
  analytics.track('e', {})
  await pass()
  expect(names().slice(2)).toEqual(['d', 'e'])
  jest.useRealTimers()
})
