import type { Config, FormApi } from 'final-form'
import { type ComponentType, type ReactNode, useState } from 'react'
import { Form, type FormFlags, type FormProps } from '#/components/form/Form'
import { useConfirmUnsavedChanges } from '#/components/form/useConfirmUnsavedChanges'
import { useSetFormById } from '#/core/forms/useSetFormById'
import { copyStatics } from '#/core/utils/copyStatics'

type Submit<Values extends object> = Config<Values>['onSubmit']

/** What the content of a form gets besides its own props. */
export type FormContentProps<Values extends object> = FormFlags & {
  readonly form: FormApi<Values>
  /**
   * Makes the press handler that submits the form: `submit` gets the values once all fields are
   * valid. A form has one such function, the last one given.
   */
  readonly handleSubmit: (submit: Submit<Values>) => () => void
}

type ServiceProps = {
  /**
   * Request tasks find the form by this id, mostly the request that the form sends. A page that can be
   * open several times has none: the task would take the form that was shown last. It gives its form
   * to the request instead.
   */
  id?: string
  /** Lets the user leave the screen without a question about what was changed. */
  ignoreUnsavedChanges?: boolean
}

type VNFormProps<Values extends object> = Omit<FormProps<Values>, 'children' | 'onSubmit'> &
  ServiceProps & { render: (props: FormContentProps<Values>) => ReactNode }

export function VNForm<Values extends object>({
  id,
  ignoreUnsavedChanges,
  render,
  ...config
}: VNFormProps<Values>) {
  const [slot] = useState(submitSlot<Values>)
  return (
    <Form<Values> {...config} onSubmit={slot.submit}>
      {({ handleSubmit, ...state }) => (
        <>
          <FormService id={id} ignoreUnsavedChanges={ignoreUnsavedChanges} />
          {render({
            ...state,
            handleSubmit: (submit) => {
              slot.keep(submit)
              return handleSubmit
            },
          })}
        </>
      )}
    </Form>
  )
}

/** The content names its submit function while it is drawn; the form needs one from the start. */
function submitSlot<Values extends object>() {
  let kept: Submit<Values> | undefined
  return {
    keep: (submit: Submit<Values>) => {
      kept = submit
    },
    submit: (values: Values, form: FormApi<Values>) => kept?.(values, form),
  }
}

/** Draws nothing: makes the form around it known by its id, and guards unsaved changes. */
function FormService({ id, ignoreUnsavedChanges }: ServiceProps) {
  useSetFormById(id)
  useConfirmUnsavedChanges(ignoreUnsavedChanges)
  return null
}

type VNFormOptions<Values extends object> = Omit<VNFormProps<Values>, 'id' | 'render'> & {
  form: string
}

/** Puts a screen or a tray into a form of its own: `withVNForm<Values>({ form: ID })(Screen)`. */
export function withVNForm<Values extends object>({ form: id, ...options }: VNFormOptions<Values>) {
  return <Props extends Partial<FormContentProps<Values>>, Carried extends object>(
    Component: ComponentType<Props> & Carried,
  ) => {
    const Content: ComponentType<Props> = Component
    function InForm(props: Omit<Props, keyof FormContentProps<Values>>) {
      return (
        <VNForm<Values>
          {...options}
          id={id}
          render={(state) => <Content {...({ ...props, ...state } as unknown as Props)} />}
        />
      )
    }
    return copyStatics<Carried, typeof InForm>(Component, InForm)
  }
}
