import isEqual from 'fast-deep-equal'
import type { FormApi } from 'final-form'
import { mergeLists } from '#/core/utils/mergeLists'

type Fields = Readonly<Record<string, unknown>>

/** Nothing entered is nothing, however it is written. */
export const isSameValue = (a: unknown, b: unknown) => isEqual(a ?? '', b ?? '')

/**
 * What each form was last told of what is kept: the user's own changes of a list are those since. And
 * what its lists held whenever it was told: a save whose answer was lost may have kept that.
 */
const told = new WeakMap<object, { loaded: Fields; once: readonly Fields[] }>()

/** Every entry that this list of the form held when it was told of something since the last save. */
export const previousEntries = (form: object, list: string) =>
  told.get(form)?.once.flatMap((values) => values[list]) ?? []

/**
 * Brings newly loaded values into a form. What the user has changed stays, and stays unsaved: it is
 * still compared with what stood there before. Only lists take in what others added to them.
 */
export function refreshForm<Values extends object>(form: FormApi<Values>, loaded: Values) {
  const { values, initial } = stateOf(form)
  const { loaded: before, once } = told.get(form) ?? { loaded: initial, once: [] }
  const next: Record<string, unknown> = { ...(loaded as Fields) }
  const typed: Record<string, unknown> = {}
  for (const name of changedIn(values, initial)) {
    typed[name] = values[name]
    if (Array.isArray(values[name]) && Array.isArray(next[name]))
      typed[name] = mergeLists(
        before[name] as unknown[],
        values[name],
        next[name],
        previousEntries(form, name),
      )
    if (!Array.isArray(next[name]) || isEqual(typed[name], next[name])) next[name] = initial[name]
  }
  told.set(form, { loaded: loaded as Fields, once: [...once, values] })
  if (changedIn(next, initial).length) fill(form, next, typed)
}

/** Makes what was sent and saved the form's new start. What was typed since then stays unsaved. */
export function markSaved<Values extends object>(
  form: FormApi<Values>,
  saved: Values,
  sent: Values,
) {
  const { values } = stateOf(form)
  told.set(form, { loaded: saved as Fields, once: [] })
  const typed = changedIn(values, sent as Fields)
    .filter((name) => !isSameValue(values[name], (saved as Fields)[name]))
    .map((name) => [name, values[name]])
  fill(form, saved, Object.fromEntries(typed))
}

function stateOf<Values extends object>(form: FormApi<Values>) {
  const { values, initialValues } = form.getState()
  return { values: values as Fields, initial: (initialValues ?? {}) as Fields }
}

const changedIn = (a: Fields, b: Fields) =>
  Object.keys({ ...a, ...b }).filter((name) => !isSameValue(a[name], b[name]))

function fill<Values extends object>(form: FormApi<Values>, initial: object, typed: Fields) {
  form.batch(() => {
    form.initialize(initial as Values)
    for (const [name, value] of Object.entries(typed))
      form.change(name as keyof Values, value as Values[keyof Values])
  })
}
