import { waitFor } from '@testing-library/react-native'
import { runAsyncSaga } from '#/core/requests/runAsyncSaga'
import { featureToggleStore, GET_FEATURE_TOGGLES, selectFeatureEnabled } from '#/core/toggles/slice'
import { featureToggleSagas, getFeatureToggles } from '#/core/toggles/tasks'
import { answerRequests } from '#/testing/services'
import { startStore } from '#/testing/store'
import { token } from '#/testing/token'

test('toggles follow the last list that could be read', async () => {
  let answer: { status?: number; body: string } = {
    body: JSON.stringify([
      { name: 'text', value: 'false' },
      { name: 'zero', value: 0 },
      { name: 'twice', value: true },
      { name: 'twice', value: false },
    ]),
  }
  const sent = answerRequests(() => answer)
  const { store, actions } = startStore({ featureToggleStore }, featureToggleSagas)
  const on = () =>
    ['text', 'zero', 'twice', 'Twice', 'other'].filter((name) =>
      selectFeatureEnabled(store.getState(), name),
    )
  expect(on()).toEqual([])

  // At the first sign-in the user's record is still loading.
  store.dispatch({ type: 'LOGIN_LOCAL_SUCCESS', payload: { token: token(900) } })
  store.dispatch({ type: 'INIT_AUTH' })
  await waitFor(() => expect(on()).toEqual(['text', 'twice']))
  expect(sent[0]?.url).toBe('https://cms.test/api/feature-toggles?userId=u1')

  for (const failing of [{ status: 500, body: '' }, { body: '<html>' }, { body: '{"data":[]}' }]) {
    answer = failing
    actions.length = 0
    store.dispatch(getFeatureToggles.request())
    await waitFor(() =>
      expect(actions.find(({ type }) => type === 'COMMON_ADD_ERROR')).toMatchObject({
        global: false,
        error: { message: expect.stringContaining('Error getting Feature Toggles: Error: ') },
      }),
    )
    expect(on()).toEqual(['text', 'twice'])
  }

  // A failure that stays recorded would repeat the whole start at each reconnect.
  answer = { body: '[]' }
  store.dispatch({ type: 'INIT_AUTH' })
  await waitFor(() => expect(on()).toEqual([]))
  expect(store.getState().common.errors.has(GET_FEATURE_TOGGLES)).toBe(false)
})

test('a late list does not apply to the next user', async () => {
  const { store, run } = startStore({ featureToggleStore }, featureToggleSagas)
  const signIn = (id: string) =>
    store.dispatch({ type: 'LOGIN_LOCAL_SUCCESS', payload: { token: token(900, { id }) } })
  signIn('u1')
  answerRequests(() => {
    signIn('u2')
    return { body: '[{"name":"text","value":true}]' }
  })
  await run(() => runAsyncSaga(GET_FEATURE_TOGGLES))
  expect(selectFeatureEnabled(store.getState(), 'text')).toBe(false)
})
