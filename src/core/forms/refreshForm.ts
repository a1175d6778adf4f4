import isEqual from 'fast-deep-equal'
import type { FormApi } from 'final-form'
import { mergeLists } from '#/core/utils/mergeLists'

type Fields = Readonly<Record<string, unknown>>

/** Null, undefined and an empty text are the same for a field. */
export const isSameValue = (a: unknown, b: unknown) => isEqual(a ?? '', b ?? '')

/**
 * For each form the values loaded last, which are the base of the three-way merge of lists, and the
 * form's values at each load since the last save: a save whose response was lost may have stored those.
 */
const loads = new WeakMap<object, { loaded: Fields; previous: readonly Fields[] }>()

/** The entries that this list held at each load since the last save. */
export const previousEntries = (form: object, list: string) =>
  loads.get(form)?.previous.flatMap((values) => values[list]) ?? []

/**
 * Updates a form with newly loaded values. Fields that the user has changed keep their value and stay
 * dirty; lists are merged with what was added or removed elsewhere.
 */
export function refreshForm<Values extends object>(form: FormApi<Values>, loaded: Values) {
  const { values, initial } = stateOf(form)
  const { loaded: base, previous } = loads.get(form) ?? { loaded: initial, previous: [] }
  const next: Record<string, unknown> = { ...(loaded as Fields) }
  const typed: Record<string, unknown> = {}
  for (const name of changedIn(values, initial)) {
    typed[name] = values[name]
    if (Array.isArray(values[name]) && Array.isArray(next[name]))
      typed[name] = mergeLists(
        base[name] as unknown[],
        values[name],
        next[name],
        previousEntries(form, name),
      )
    if (!Array.isArray(next[name]) || isEqual(typed[name], next[name])) next[name] = initial[name]
  }
  loads.set(form, { loaded: loaded as Fields, previous: [...previous, values] })
  if (changedIn(next, initial).length) fill(form, next, typed)
}

/** Makes the saved values the form's initial ones. What was typed after `sent` stays dirty. */
export function markSaved<Values extends object>(
  form: FormApi<Values>,
  saved: Values,
  sent: Values,
) {
  const { values } = stateOf(form)
  loads.set(form, { loaded: saved as Fields, previous: [] })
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
