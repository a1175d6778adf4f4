import type { ImageRequireSource } from 'react-native'
import type { recommendation } from '#/core/cms/operations/home'

type ContentRecommendation = ReturnType<typeof recommendation>

/** A card that leads somewhere. One of the app's own has a picture of the app's own. */
export type Recommendation = Omit<ContentRecommendation, 'image'> & {
  image?: { url?: string | ImageRequireSource } | null
}

/** The route of recommendations that open a web page. */
export const LINK_IN_BROWSER = 'LINK_IN_BROWSER'
