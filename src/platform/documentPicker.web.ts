import { chooseFile, fileAddress } from './browserFile'
import type { DocumentPicker } from './documentPicker'

export const documentPicker: DocumentPicker = {
  async choose() {
    const file = await chooseFile()
    if (!file) return null
    const { name, type, size } = file
    return { uri: fileAddress(file, name), name, mimeType: type || undefined, size }
  },
}
