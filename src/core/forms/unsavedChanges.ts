import isEqual from 'fast-deep-equal'
import type { FormApi } from 'final-form'

type Guarded = Pick<FormApi, 'restart'>

/** The mounted forms that ask for confirmation before unsaved changes are lost. */
const guarded = new Set<Guarded>()

export function guardChanges(form: Guarded): () => void {
  guarded.add(form)
  return () => guarded.delete(form)
}

/** Resets these forms, so that a sign-out closes their screens without confirmation. */
export function discardChanges(): void {
  for (const form of guarded) form.restart()
}

/** A value without its empty parts, which a form may hold as null, undefined or an empty text. */
function contentOf(value: unknown): unknown {
  if (value === null || value === '') return undefined
  if (Array.isArray(value)) {
    const entries = value.map(contentOf).filter((entry) => entry !== undefined)
    return entries.length ? entries : undefined
  }
  if (typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) return value
  const fields = Object.entries(value)
    .map(([name, field]) => [name, contentOf(field)])
    .filter(([, field]) => field !== undefined)
  return fields.length ? Object.fromEntries(fields) : undefined
}

/** Whether leaving the form loses something. The form's own `dirty` compares lists by identity. */
export function hasUnsavedChanges(form: Pick<FormApi, 'getState'>): boolean {
  const { dirty, values, initialValues } = form.getState()
  return dirty === true && !isEqual(contentOf(values), contentOf(initialValues))
}
