import type { ImageRequireSource } from 'react-native'
import type { recommendation } from '#/core/cms/operations/home'

type ContentRecommendation = ReturnType<typeof recommendation>

/** A card that opens a screen or a web page. The app's own cards have a bundled picture. */
export type Recommendation = Omit<ContentRecommendation, 'image'> & {
  image?: { url?: string | ImageRequireSource } | null
}

/** The route of recommendations that open a web page. */
export const LINK_IN_BROWSER = 'LINK_IN_BROWSER'
