import { useEffect, useEffectEvent } from 'react'
import { useForm } from 'react-final-form'
import { Form } from '#/components/form/Form'

export type Values = Record<string, unknown>

type SampleProps = {
  values?: Values
  /** What the user has entered since. */
  typed?: Values
  /** As it looks after it was sent with errors. */
  refused?: boolean
  children: React.ReactNode
}

/** A form around fields. */
export function Sample({ values, typed, refused, children }: SampleProps) {
  return (
    <Form<Values> initialValues={values} onSubmit={() => undefined}>
      {() => (
        <>
          {children}
          <User typed={typed} refused={refused} />
        </>
      )}
    </Form>
  )
}

function User({ typed = {}, refused }: Pick<SampleProps, 'typed' | 'refused'>) {
  const form = useForm()
  const act = useEffectEvent(() => {
    for (const [name, value] of Object.entries(typed)) form.change(name, value)
    if (refused) form.submit()
  })
  useEffect(() => {
    // Fields register with the form in effects of their own.
    const timer = setTimeout(() => act())
    return () => clearTimeout(timer)
  }, [])
  return null
}
