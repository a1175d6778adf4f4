import type { QrLocation } from '#/qrcodes/records'

const MAX_DESCRIPTION_LENGTH = 25

function labelOf({ name = '', description }: QrLocation) {
  if (!description) return name
  const end = description.length > MAX_DESCRIPTION_LENGTH ? '...' : ''
  return `${name} - ${description.slice(0, MAX_DESCRIPTION_LENGTH)}${end}`
}

/** The places to choose from, with one that was just added and that the list may still lack. */
export function locationOptions(locations: readonly QrLocation[], added?: QrLocation) {
  const isMissing = added && locations.every(({ sort }) => sort !== added.sort)
  return [...locations, ...(isMissing ? [added] : [])].map((location) => ({
    key: location.sort,
    value: location.sort,
    label: labelOf(location),
  }))
}
