import type { FormApi, FormState, FormSubscription } from 'final-form'

/**
 * The forms on screen, by the ids that request tasks and selectors know them by. A page that is open
 * in two places has its form twice: the one seen last counts, and after it the one before.
 */
const forms = new Map<string, readonly FormApi[]>()

const formOf = (id: string) => forms.get(id)?.at(-1)

/** Somebody who listens to a form, or waits for the next one under its id. */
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

/** Moves the listeners of the id to the form that counts from now on. */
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

/** The form is on screen under this id, and seen last. */
export function showForm(id: string, form: FormApi) {
  show(id, [...others(id, form), form])
}

export function removeForm(id: string, form: FormApi) {
  show(id, others(id, form))
}

/** The form shown under this id, or nothing. The caller says what its values are. */
export function getFormById<Values extends object>(id: string): FormApi<Values> | undefined {
  return formOf(id) as FormApi<Values> | undefined
}

/**
 * Tells the listener of every change of these parts of a form, now and whenever a form is shown
 * under this id again. Each new form starts with one call that holds its whole state.
 */
export function subscribeToFormById<Values extends object>(
  id: string,
  listener: (state: FormState<Values>) => void,
  parts: FormSubscription,
): () => void {
  const attach = (shown: FormApi) => {
    const form = shown as FormApi<Values>
    // A form answers a new listener at once, but with the asked parts only: that call is replaced.
    let greeted = false
    const end = form.subscribe((state) => {
      if (greeted) listener(state)
    }, parts)
    greeted = true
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

/** A selector of the last known state of a form, also after it has gone; empty before it came. */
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
