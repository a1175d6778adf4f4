import { createURL } from 'expo-linking'
import { Linking } from 'react-native'
import { type LinkParts, linkParts } from '#/platform/linkParts'

export interface AppLinks {
  /** The app's own address for a path, "/" for its start. */
  url(path: string, queryParams?: Record<string, string>): string
  parse(url: string): LinkParts
  /** The link that started the app, or null. */
  initial(): Promise<string | null>
  /** Called for every link that arrives while the app runs. */
  watch(listener: (url: string) => void): () => void
}

export const appLinks: AppLinks = {
  url: (path, queryParams) => createURL(path, { queryParams }),
  parse: (url) => linkParts(url, createURL('/')),
  initial: async () => (await Linking.getInitialURL()) ?? null,
  watch(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
