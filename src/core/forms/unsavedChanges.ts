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
