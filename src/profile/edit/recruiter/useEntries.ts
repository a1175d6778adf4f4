import isEqual from 'fast-deep-equal'
import { useField, useForm } from 'react-final-form'
import type { ProfileFormValues } from '#/profile/profileForm'

type ListsOf<Values> = {
  [Name in keyof Values]-?: NonNullable<Values[Name]> extends readonly object[] ? Name : never
}[keyof Values]

/** The lists that a recruiter fills in entry by entry. */
export type EntryList = ListsOf<ProfileFormValues>

type Entries = readonly (object | undefined)[] | null | undefined

const filledIn = (entry: object = {}) =>
  Object.fromEntries(Object.entries(entry).filter(([, value]) => value != null && value !== ''))

/** Whether an entry still waits to be filled in. */
export const isBlank = (entry: object | undefined) => !Object.keys(filledIn(entry)).length

/** A text that was typed and deleted again leaves an entry as it was. */
const isSameList = (a: Entries, b: Entries) =>
  isEqual(
    (a ?? []).map((entry) => filledIn(entry)),
    (b ?? []).map((entry) => filledIn(entry)),
  )

const asIs = <T>(value: T) => value

/** One of the profile form's lists, and what can be done with it as a whole. */
export function useEntries(list: EntryList) {
  const form = useForm<ProfileFormValues>()
  const { input, meta } = useField<Entries>(list, {
    subscription: { value: true, initial: true },
    isEqual: isSameList,
    allowNull: true,
    format: asIs,
    parse: asIs,
  })
  return {
    entries: input.value ?? [],
    isChanged: !isSameList(input.value, meta.initial),
    add: () => form.mutators.push?.(list, {}),
    remove: (places: readonly number[]) => form.mutators.removeBatch?.(list, places),
    /** Takes back what was changed since the last save. */
    reset() {
      form.batch(() => {
        form.change(list, meta.initial ?? null)
        for (const name of form.getRegisteredFields())
          if (name.startsWith(list)) form.resetFieldState(name as keyof ProfileFormValues)
      })
    },
  }
}
