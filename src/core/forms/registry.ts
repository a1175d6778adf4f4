import type { FormApi, FormState, FormSubscription } from 'final-form'

/**
 * The mounted forms by id, for sagas and selectors. A page that is open twice registers two forms under
 * one id; the last entry is the one shown last and is the one used.
 */
const forms = new Map<string, readonly FormApi[]>()

const formOf = (id: string) => forms.get(id)?.at(-1)

/** Stays while no form is mounted, and attaches to the next one with its id. */
type Subscription = {
  readonly id: string
  readonly attach: (form: FormApi) => () => void
  detach?: (() => void) | undefined
}
const subscriptions = new Set<Subscription>()

const subscriptionsOf = (id: string) => [...subscriptions].filter((each) => each.id === id)

function detach(subscription: Subscription) {
  subscription.detach?.()
  subscription.detach = undefined
}

/** Moves the subscriptions of an id to the form that is now the current one. */
function show(id: string, shown: readonly FormApi[]) {
  const form = shown.at(-1)
  if (form !== formOf(id)) {
    const waiting = subscriptionsOf(id)
    waiting.forEach(detach)
    if (form) for (const subscription of waiting) subscription.detach = subscription.attach(form)
  }
  forms.set(id, shown)
}

const others = (id: string, form: FormApi) =>
  (forms.get(id) ?? []).filter((shown) => shown !== form)

/** Registers a form, or makes it the current one again. */
export function showForm(id: string, form: FormApi) {
  show(id, [...others(id, form), form])
}

export function removeForm(id: string, form: FormApi) {
  show(id, others(id, form))
}

/** The current form with this id. The type of its values isn't checked. */
export function getFormById<Values extends object>(id: string): FormApi<Values> | undefined {
  return formOf(id) as FormApi<Values> | undefined
}

/**
 * Calls the listener for each change of these parts of the form, also of forms that mount later with
 * this id. The first call for each form holds its whole state.
 */
export function subscribeToFormById<Values extends object>(
  id: string,
  listener: (state: FormState<Values>) => void,
  parts: FormSubscription,
): () => void {
  const attach = (shown: FormApi) => {
    const form = shown as FormApi<Values>
    // final-form calls a new subscriber at once, but only with the subscribed parts: skip that call.
    let isSubscribed = false
    const end = form.subscribe((state) => {
      if (isSubscribed) listener(state)
    }, parts)
    isSubscribed = true
    listener(form.getState())
    return end
  }
  const form = formOf(id)
  const subscription: Subscription = { id, attach, detach: form && attach(form) }
  subscriptions.add(subscription)
  return () => {
    detach(subscription)
    subscriptions.delete(subscription)
  }
}

/** Selects the last state of a form, also after it has unmounted; empty before it mounts. */
export function createFormSelector<Values extends object>(
  id: string,
  parts: FormSubscription = { values: true },
): () => Partial<FormState<Values>> {
  let latest: Partial<FormState<Values>> = {}
  const keep = (state: FormState<Values>) => {
    latest = state
  }
  subscribeToFormById(id, keep, parts)
  return () => latest
}
