export interface ContentLink {
  id: number
  title: string
  description?: string | null
  url: string
  image?: { url: string } | null
}

export interface LinkCategory {
  id: number
  name: string
  slug: string
  vnLinks?: readonly ContentLink[]
  /** The legacy service's name for them. */
  vnlinks?: readonly ContentLink[]
}
