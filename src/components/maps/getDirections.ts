import { directionsUrl } from '#/core/config/config'
import { handleOpenLinkInBrowser } from '#/core/links/links'

interface Place {
  address1?: string
  address2?: string | null
  zipCode?: string | null
  city?: string
  state?: string
  latitude?: number
  longitude?: number
}

/** Opens the way to a place in the maps provider's page or app: to its position when it has no street. */
export function getDirections({
  address1 = '',
  address2,
  zipCode,
  city = '',
  state = '',
  latitude,
  longitude,
}: Place): void {
  const isMapped = latitude !== undefined && longitude !== undefined
  const street = address2
    ? `${address1}, ${address2} ${city}, ${state}`
    : `${address1} ${city} ${state}`
  const address = zipCode ? `${street} ${zipCode}` : street
  const destination = address1 || !isMapped ? address : `${latitude},${longitude}`
  handleOpenLinkInBrowser(`${directionsUrl}?daddr=${encodeURIComponent(destination)}`)
}
