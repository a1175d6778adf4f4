/*
 * Checks how the HTTP functions build addresses, headers and bodies, and what callers get for a
 * response, an error status or none at all. Most tests answer through `answerRequests`, whose
 * result lists the requests that were sent. The tests of the timeout and of cancelling replace
 * `fetch` themselves, because they need a request that stays open and the signal it was given.
 */
import { takeLatest } from 'typed-redux-saga'
import { HttpFailure, responseErrorText } from '#/core/http/HttpFailure'
import { HttpRequests, postForm } from '#/core/http/HttpRequests'
import { HttpService } from '#/core/http/HttpService'
import { encoded, queryStringURL } from '#/core/http/url'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'

/**
 * Outside the backend's address, so `sendJson` adds no idempotency key. The exact headers expected
 * below depend on that.
 */
const url = 'https://service.test/news'

// Null and undefined parameters are left out, but 0, false and an empty text are sent. An address
// that already has a query is continued with "&".
test.each([
  [url, undefined, url],
  [`${url}?populate=*`, {}, `${url}?populate=*`],
  [url, { startAt: null, limit: undefined }, url],
  [
    `${url}?populate=*`,
    { 'filters[id][$eq]': 7 },
    `${url}?populate=*&filters%5Bid%5D%5B%24eq%5D=7`,
  ],
  [url, { a: 0, b: false, c: '' }, `${url}?a=0&b=false&c=`],
  [url, { ids: 'a_1,b_2', q: 'x&y #z+ü' }, `${url}?ids=a_1%2Cb_2&q=x%26y%20%23z%2B%C3%BC`],
])('%s with %p is %s', (address, query, expected) => {
  expect(queryStringURL(address, query)).toBe(expected)
})

test('a value in a path is encoded', () => {
  expect(encoded`/users/${'../1?x'}/${7}?name=${'..'}`).toBe('/users/..%2F1%3Fx/7?name=..')
  // Percent-encoding leaves dots as they are, so `/users/../7` would resolve to `/7`. After the
  // "?" the same value is harmless and passes.
  expect(() => encoded`/users/${'..'}/${7}`).toThrow()
})

test('sends the token as a header and the body as JSON, and omits both when missing', async () => {
  const sent = answerRequests(() => ({ body: '{"data":[1]}' }))
  expect(await HttpRequests.getRequest(url)).toEqual({ status: 200, data: { data: [1] } })
  // `JSON.stringify` drops `left` but keeps the null, so a field is cleared with null, not with
  // undefined.
  await HttpRequests.putRequest(url, { kept: null, left: undefined }, {}, 'secret')
  await HttpRequests.postRequest(url)
  expect(sent).toEqual([
    { method: 'GET', url, headers: {}, body: undefined },
    {
      method: 'PUT',
      url,
      headers: { Authorization: 'Bearer secret', 'Content-Type': 'application/json' },
      body: { kept: null },
    },
    { method: 'POST', url, headers: {}, body: undefined },
  ])
  // The list of sent requests doesn't show the credentials, so they are read from the calls of
  // `fetch`.
  for (const [, request] of jest.mocked(fetch).mock.calls)
    expect(request).toMatchObject({ credentials: 'omit' })
})

test('an error response throws its status, final URL and body', async () => {
  answerRequests(() => ({ status: 409, body: '{"error":"Taken"}', url: `${url}/moved` }))
  const failure = await HttpRequests.getRequest(url).catch((error) => error)
  expect(failure).toBeInstanceOf(HttpFailure)
  // `responseURL` is the address that answered, after any redirect, not the one requested.
  expect(failure).toMatchObject({
    message: 'Something went wrong (409). Please try again.',
    request: { status: 409, responseURL: `${url}/moved` },
    response: { status: 409, data: { error: 'Taken' } },
  })
})

// The repeated text has 15 × 50 = 750 characters, above the limit of 300, so it counts as a stack
// trace.
test.each([
  [{ error: 'Taken' }, 'Taken'],
  [{ error: 'at Handler.run '.repeat(50) }, undefined],
  [{ error: { code: 7 } }, undefined],
  [null, undefined],
])('the error text of %j is %p', (data, expected) => {
  expect(responseErrorText(new HttpFailure(url, { status: 500, data }))).toBe(expected)
})

test('no response is a network error, also after the timeout', async () => {
  answerRequests(() => new TypeError('Failed to fetch'))
  const unreachable = await HttpRequests.getRequest(url).catch((error) => error)
  expect(unreachable).toMatchObject({ message: 'Network Error', request: { status: 0 } })
  expect(unreachable.response).toBeUndefined()

  // The fake clock has to be in place before the requests start, or their timeout would run on the
  // real one.
  jest.useFakeTimers()
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, init) =>
      new Promise((_resolve, reject) => {
        // Like the real `fetch`, the replacement must reject on abort; otherwise `send` would wait
        // forever after its timeout.
        init?.signal?.addEventListener('abort', () => reject(new Error('Aborted')))
      }),
  )
  const silent = HttpRequests.postRequest(url, {}).catch((error) => error)
  const upload = jest.fn()
  // A `FormData` body gets no timer, so this request is still open when the other one fails after
  // 60 seconds.
  postForm(url, new FormData()).catch(upload)
  jest.advanceTimersByTime(60_000)
  expect(await silent).toMatchObject({ message: 'Network Error' })
  expect(upload).not.toHaveBeenCalled()
  jest.useRealTimers()
})

test('a cancelled saga aborts its GET and does not continue', async () => {
  const sent: [signal: unknown, end: () => void][] = []
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((_, init) => new Promise((_resolve, end) => sent.push([init?.signal, end])))
  const goesOn = jest.fn()
  const { store } = startStore({}, function* () {
    yield* takeLatest(['LOOK', 'STOP'], function* ({ type }) {
      if (type === 'STOP') return
      yield* HttpService.get(url)
      goesOn()
    })
  })
  store.dispatch({ type: 'LOOK' })
  store.dispatch({ type: 'LOOK' })
  await new Promise(setImmediate)
  // The second LOOK makes `takeLatest` cancel the first saga, which aborts only the first request.
  expect(sent.map(([signal]) => signal)).toMatchObject([{ aborted: true }, { aborted: false }])
  expect(goesOn).not.toHaveBeenCalled()
  // Cancels the second saga too, so that no running saga receives the rejections below.
  store.dispatch({ type: 'STOP' })
  // This `fetch` ignores its signal. Rejecting by hand lets `send` reach its `finally` and clear
  // the timers of 60 seconds.
  for (const [, end] of sent) end()
})
