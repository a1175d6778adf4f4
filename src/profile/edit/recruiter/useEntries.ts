import isEqual from 'fast-deep-equal'
import { useField, useForm } from 'react-final-form'
import type { ProfileFormValues } from '#/profile/profileForm'

type ListsOf<Values> = {
  [Name in keyof Values]-?: NonNullable<Values[Name]> extends readonly object[] ? Name : never
}[keyof Values]

/** Names of the form's list fields. */
type EntryList = ListsOf<ProfileFormValues>

type Entries = readonly (object | undefined)[] | null | undefined

const filledIn = (entry: object = {}) =>
  Object.fromEntries(Object.entries(entry).filter(([, value]) => value != null && value !== ''))

/** Whether no field of the entry has a value. */
export const isBlank = (entry: object | undefined) => !Object.keys(filledIn(entry)).length

/** Treats an emptied field like a missing one. */
const isSameList = (a: Entries, b: Entries) =>
  isEqual(
    (a ?? []).map((entry) => filledIn(entry)),
    (b ?? []).map((entry) => filledIn(entry)),
  )

const asIs = <T>(value: T) => value

/** A list field of the profile form with its changes. */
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
    /** Discards the unsaved changes of the list. */
    reset() {
      form.batch(() => {
        form.change(list, meta.initial ?? null)
        for (const name of form.getRegisteredFields())
          if (name.startsWith(list)) form.resetFieldState(name as keyof ProfileFormValues)
      })
    },
  }
}
