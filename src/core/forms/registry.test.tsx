/*
 * Mounts real forms that register under one shared id and checks which of them the registry hands
 * out. Subscriptions and selectors are created by id before a form exists, and must follow the
 * forms as these mount, change, regain focus and unmount.
 */
import { NavigationContext } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { Form } from 'react-final-form'
import { View } from 'react-native'
import { createFormSelector, getFormById, subscribeToFormById } from '#/core/forms/registry'
import { useSetFormById } from '#/core/forms/useSetFormById'

type Values = { name: string }

function Registered({ id }: { id: string }) {
  useSetFormById(id)
  return null
}

/**
 * The name is also the key, so rendering another name unmounts the old form and mounts a new one
 * instead of updating it.
 */
const form = (name: string, id = 'profile') => (
  <Form key={name} initialValues={{ name }} onSubmit={() => undefined}>
    {() => <Registered id={id} />}
  </Form>
)

const change = (name: string) => act(() => getFormById<Values>('profile')?.change('name', name))

test('a subscription moves to the next form with its id', async () => {
  const heard: string[] = []
  // Subscribes while no form has the id yet; the first value heard comes from the mount.
  const stop = subscribeToFormById<Values>('profile', ({ values }) => heard.push(values.name), {
    values: true,
  })
  const screen = await render(form('Ann'))
  await change('Bea')
  await screen.rerender(form('Cem'))
  await change('Dov')
  // Ann and Cem are the initial values of the two forms, Bea and Dov the changes made to them.
  expect(heard).toEqual(['Ann', 'Bea', 'Cem', 'Dov'])

  stop()
  await change('Eva')
  expect(heard).toHaveLength(4)

  await screen.unmount()
  expect(getFormById('profile')).toBeUndefined()
})

test.each(['old', 'new'])(
  'of two forms with one id the other stays registered when the %s one unmounts',
  async (gone) => {
    const heard: string[] = []
    const stop = subscribeToFormById<Values>('profile', ({ values }) => heard.push(values.name), {
      values: true,
    })
    const both = ['old', 'new']
    const screen = await render(<View>{both.map((name) => form(name))}</View>)
    // Exactly one name is left; the default only satisfies the type checker.
    const [left = ''] = both.filter((name) => name !== gone)
    // The key is unchanged, so the remaining form stays mounted and keeps its state.
    await screen.rerender(<View>{[form(left)]}</View>)
    expect(getFormById<Values>('profile')?.getState().values).toEqual({ name: left })
    expect(heard.at(-1)).toBe(left)
    stop()
  },
)

test('the page that regains focus has the current form', async () => {
  // Keeps the listener of each page, so that the test can call it as if the page had regained
  // focus.
  const returns = new Map<string, () => void>()
  const page = (name: string) => {
    const addListener = (_: string, listener: () => void) => {
      returns.set(name, listener)
      return () => returns.delete(name)
    }
    return (
      <NavigationContext key={name} value={{ addListener } as never}>
        {form(name)}
      </NavigationContext>
    )
  }
  await render(<View>{['old', 'new'].map(page)}</View>)
  // Of two forms mounted together, the later one is current.
  expect(getFormById<Values>('profile')?.getState().values.name).toBe('new')
  returns.get('old')?.()
  expect(getFormById<Values>('profile')?.getState().values.name).toBe('old')
})

// The selector must return an object even without a form, and the values outlive the unmounting.
test('a selector is empty before its form mounts, and keeps its last state', async () => {
  const select = createFormSelector<Values>('profile')
  expect(select()).toEqual({})
  const screen = await render(form('Ann'))
  await change('Bea')
  await screen.unmount()
  expect(select().values).toEqual({ name: 'Bea' })
})
