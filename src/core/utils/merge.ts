interface Career {
  slug?: string
  careerQualifications?: object | null
}

const hasQualifications = ({ careerQualifications }: Career) =>
  Object.keys(careerQualifications ?? {}).length > 0

/**
 * Returns a function that merges lists without duplicates by key: each key keeps its first position and
 * its last record. Computed `careerQualifications` are copied to newer records of the same career.
 */
export function uniqueArrayOfLatestValuesByProp<T extends object>(keyOf: (record: T) => unknown) {
  return (...lists: (readonly T[] | null | undefined)[]): T[] => {
    const latest = new Map<unknown, T>()
    const qualifications = new Map<string | undefined, object | null | undefined>()
    for (const list of lists) {
      if (list == null) continue
      if (!Array.isArray(list))
        throw new Error(`[${list}] is of invalid type [${typeof list}]. Expects [array] type.`)
      const merged = list.map((record: T & Career) =>
        qualifications.has(record.slug)
          ? { ...record, careerQualifications: qualifications.get(record.slug) }
          : record,
      )
      for (const record of merged) {
        latest.set(keyOf(record), record)
        if (hasQualifications(record) && !qualifications.has(record.slug))
          qualifications.set(record.slug, record.careerQualifications)
      }
    }
    return [...latest.values()]
  }
}
