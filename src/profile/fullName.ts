type Named = { firstName?: string; lastName?: string }

/** Empty for a person without names. */
export const fullName = (person: Named | null | undefined) =>
  [person?.firstName, person?.lastName].filter(Boolean).join(' ')
