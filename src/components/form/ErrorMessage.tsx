import { type FieldError, firstError, getErrorMessage } from '#/components/form/errors'
import { Error } from '#/components/form/parts'

/** Repeats under a field what its label says is wrong. */
export function ErrorMessage({ label, error }: { label: string; error?: FieldError }) {
  const wrong = firstError(error)
  return wrong ? <Error>{getErrorMessage(label.toUpperCase(), wrong)}</Error> : null
}
