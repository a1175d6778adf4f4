import type { FormApi } from 'final-form'

type Guarded = Pick<FormApi, 'restart'>

/** The forms on screen that ask before what was changed in them is lost. */
const guarded = new Set<Guarded>()

export function guardChanges(form: Guarded): () => void {
  guarded.add(form)
  return () => guarded.delete(form)
}

/** Lets all screens go without a question: nobody can stay once signed out. */
export function discardChanges(): void {
  for (const form of guarded) form.restart()
}
