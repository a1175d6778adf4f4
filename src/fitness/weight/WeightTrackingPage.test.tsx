import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { take } from 'typed-redux-saga'
import { AsyncSaga } from '#/core/requests/AsyncSaga'
import { everyRequest } from '#/core/requests/register'
import type { SagaGenerator } from '#/core/requests/SagaGenerator'
import { WeightTrackingPage } from '#/fitness/weight/WeightTrackingPage'
import { startStore } from '#/testing/store'
import { awaitingTrainingActions } from '#/training/requests'
import { awaitingTraining } from '#/training/slice'

jest.mock('@react-navigation/core', () => ({
  ...jest.requireActual('@react-navigation/core'),
  useIsFocused: () => true,
  useNavigation: () => ({ setOptions: () => undefined, addListener: () => () => undefined }),
}))

const unanswered = new AsyncSaga(awaitingTrainingActions.LOG_WEIGHT, function* (): SagaGenerator {
  yield* take('ANSWER')
})

test('while a weight is being saved, another one can be logged, but not the same again', async () => {
  const { store, actions } = startStore({ awaitingTraining }, () => everyRequest(unanswered))
  await render(
    <Provider store={store}>
      <WeightTrackingPage />
    </Provider>,
  )
  for (const weight of ['180', '180', '178']) {
    await fireEvent.changeText(screen.getByLabelText('Weight (Lbs)'), weight)
    await fireEvent.press(screen.getByText('Log Weight'))
  }
  const logged = actions.filter(({ type }) => type === awaitingTrainingActions.LOG_WEIGHT)
  expect(logged).toMatchObject(
    ['180', '178'].map((weight) => ({ params: { weightData: { weight } } })),
  )
})
