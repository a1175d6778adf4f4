import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenNavigation } from '#/core/navigation/screen'
import { IftExercisePage } from '#/fitness/ift/IftExercisePage'
import { IftExerciseState, iftExercise } from '#/fitness/ift/slice'
import { startStore } from '#/testing/store'

jest.mock('@react-navigation/core', () => ({
  ...jest.requireActual('@react-navigation/core'),
  useIsFocused: () => true,
}))
jest.mock('#/platform/sound', () => ({ sound: { load: async () => undefined } }))
jest.mock('#/platform/awake', () => ({ awake: { keep: async () => undefined } }))

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

test('a step starts its own countdown after one with the same title and length', async () => {
  jest.useFakeTimers({ now: 0 })
  const step = { title: 'Plank', type: 'SIT_UPS', durationInSeconds: 60 }
  const iftRequirements = {
    careerPath: 'Enlisted' as const,
    careerField: 'Control',
    requirements: [1, 2].map((order) => ({ ...step, order })),
  }
  const started = IftExerciseState({ iftRequirements })
  const { store } = startStore({
    iftExercise: (state = started, action) => iftExercise(state, action),
  })
  const navigation = { setOptions: () => undefined } as unknown as ScreenNavigation
  const route = { key: 'test', name: NAV_ROUTES.IFT_EXERCISE_PAGE, params: undefined }
  await render(
    <Provider store={store}>
      <IftExercisePage navigation={navigation} route={route} />
    </Provider>,
  )
  await pass(0)
  await pass(6000)
  expect(screen.queryByText('5 SEC')).toBeNull()
  await fireEvent.press(screen.getByRole('button', { name: 'Skip' }))
  await pass(0)
  expect(screen.getByText('5 SEC')).toBeTruthy()
  jest.useRealTimers()
})
