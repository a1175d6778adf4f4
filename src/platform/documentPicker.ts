interface PickedDocument {
  uri: string
  name: string
  mimeType?: string
  size?: number
}

export interface DocumentPicker {
  /** Lets the user pick one file of any kind; null when nothing was picked. */
  choose(): Promise<PickedDocument | null>
}

export const documentPicker: DocumentPicker = {
  async choose() {
    const { getDocumentAsync } = await import('expo-document-picker')
    const asset = (await getDocumentAsync()).assets?.[0]
    if (!asset) return null
    const { uri, name, mimeType, size } = asset
    return { uri, name, mimeType, size }
  },
}
