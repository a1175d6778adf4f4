import { render } from '@testing-library/react-native'
import type { FormApi } from 'final-form'
import { Form } from 'react-final-form'
import { getFormById } from '#/core/forms/registry'
import { useSetFormById } from '#/core/forms/useSetFormById'

function Registered({ id }: { id: string }) {
  useSetFormById(id)
  return null
}

/** Opens a form as its page would, where tasks find it by its id, until the test ends. */
export async function openForm<Values extends object>(id: string, initialValues?: Values) {
  await render(
    <Form initialValues={initialValues} subscription={{}} onSubmit={() => undefined}>
      {() => <Registered id={id} />}
    </Form>,
  )
  return getFormById<Values>(id) as FormApi<Values>
}
