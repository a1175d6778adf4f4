import { directionsUrl } from '#/core/config/config'
import { handleOpenLinkInBrowser } from '#/core/links/links'

/** Opens the way to an address in the maps provider's page or app. */
export function getDirections(
  address1 = '',
  address2?: string | null,
  zipCode?: string | null,
  city = '',
  state = '',
): void {
  const street = address2
    ? `${address1}, ${address2} ${city}, ${state}`
    : `${address1} ${city} ${state}`
  const destination = zipCode ? `${street} ${zipCode}` : street
  handleOpenLinkInBrowser(`${directionsUrl}?daddr=${encodeURIComponent(destination)}`)
}
