/** A place on the base where basic training happens. */
export interface PointOfInterest {
  id: number
  name: string
  description?: string | null
  image?: { url: string } | null
  lat?: number | null
  lng?: number | null
  loc?: { coordinates?: readonly number[] } | null
  component?: string | null
  address1?: string | null
  address2?: string | null
  zipCode?: string | null
  pictures?: readonly { url: string; thumbnailUrl?: string }[] | null
  videos?: readonly { url: string; thumbnailUrl?: string }[] | null
}
