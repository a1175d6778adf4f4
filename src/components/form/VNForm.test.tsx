import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Button } from '#/components/base/Button'
import { fieldOf } from '#/components/form/Field'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { type FormContentProps, withVNForm } from '#/components/form/VNForm'
import { required } from '#/components/form/validators'
import { getFormById } from '#/core/forms/registry'
import { discardChanges } from '#/core/forms/unsavedChanges'
import { alert } from '#/platform/alert'
import { screenReader } from '#/platform/screenReader'
import { createBareStack } from '#/testing/createBareStack'

interface Person {
  first: string
  last: string
}
const Field = fieldOf<Person>()
const drawn = jest.fn()
const sent = jest.fn()

function Page({ handleSubmit }: FormContentProps<Person>) {
  drawn('page')
  return (
    <>
      <Field
        component={RenderInputBox}
        name="first"
        accessibilityLabel="first"
        label="First Name"
      />
      <Field component={Last} name="last" accessibilityLabel="last" validate={required} />
      <Button onPress={handleSubmit(() => sent('replaced'))}>First</Button>
      <Button onPress={handleSubmit((values) => sent(values))}>Save</Button>
    </>
  )
}
Page.navigationOptions = { title: 'Edit' }

function Last(props: React.ComponentProps<typeof RenderInputBox>) {
  drawn('last')
  return <RenderInputBox label="Last Name" {...props} />
}

const options = { form: 'UPDATE_PERSON', initialValues: { first: 'Ann', last: '' } }
const Edit = withVNForm<Person>(options)(Page)
const Careless = withVNForm<Person>({ ...options, ignoreUnsavedChanges: true })(Page)

const Stack = createBareStack()
const navigation = createNavigationContainerRef<ParamListBase>()

async function open(Screen: typeof Edit) {
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="home">{() => null}</Stack.Screen>
        <Stack.Screen name="edit">{() => <Screen />}</Stack.Screen>
        <Stack.Screen name="done">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(() => navigation.navigate('edit'))
}

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text)
const route = () => navigation.getCurrentRoute()?.name
const answer = (button: number) => jest.spyOn(alert, 'show').mockResolvedValue(button)

beforeEach(() => jest.clearAllMocks())

test('a form carries the options of its screen', () => {
  expect(Edit.navigationOptions).toEqual({ title: 'Edit' })
})

test('a form is sent once its fields are valid, to the function named last', async () => {
  const announced = jest.spyOn(screenReader, 'announce')
  await open(Edit)
  await fireEvent.press(screen.getByText('First'))
  expect(sent).not.toHaveBeenCalled()
  expect(screen.getByText('Last Name is required')).toBeTruthy()
  expect(announced.mock.calls).toEqual([['last is required']])

  await type('last', 'Okafor')
  await fireEvent.press(screen.getByText('First'))
  expect(sent.mock.calls).toEqual([[{ first: 'Ann', last: 'Okafor' }]])
})

test('typing draws nothing but the field', async () => {
  await open(Edit)
  await type('first', 'Anna')
  drawn.mockClear()
  await type('first', 'Annab')
  await type('first', 'Annabel')
  expect(drawn).not.toHaveBeenCalled()
})

test('leaving a form with unsaved changes needs a confirmation', async () => {
  await open(Edit)
  const asked = answer(0)
  await type('first', 'Anna')
  await act(() => navigation.goBack())
  expect(asked).toHaveBeenCalledTimes(1)
  expect(asked.mock.lastCall?.[0]).toMatchObject({
    title: 'Unsaved Changes',
    message: 'You have unsaved changes. Are you sure you want to leave?',
    buttons: [{ text: 'Stay' }, { text: 'Leave' }],
  })
  expect(route()).toBe('edit')
  expect(screen.getByLabelText('first').props.value).toBe('Anna')

  answer(1)
  await act(() => navigation.dispatch(StackActions.replace('done')))
  expect(asked).toHaveBeenCalledTimes(2)
  expect(route()).toBe('done')
  expect(getFormById('UPDATE_PERSON')).toBeUndefined()
})

test.each<[string, typeof Edit, () => Promise<unknown>]>([
  [
    'typed back to what it was',
    Edit,
    async () => {
      await type('last', 'O')
      await type('last', '')
    },
  ],
  [
    'initialised anew by a task',
    Edit,
    async () => {
      await type('first', 'Anna')
      await act(() =>
        getFormById<Person>('UPDATE_PERSON')?.initialize({ first: 'Bea', last: 'Ito' }),
      )
    },
  ],
  [
    'of somebody who is signed out',
    Edit,
    async () => {
      await type('first', 'Anna')
      await act(discardChanges)
    },
  ],
  ['that ignores its changes', Careless, () => type('first', 'Anna')],
])('leaving a form %s asks nothing', async (_, Screen, change) => {
  const asked = answer(0)
  await open(Screen)
  await change()
  await act(() => navigation.goBack())
  expect(asked).not.toHaveBeenCalled()
  expect(route()).toBe('home')
})
