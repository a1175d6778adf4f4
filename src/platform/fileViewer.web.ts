import type { FileViewer } from '#/platform/fileViewer'
import { mediaLibrary } from '#/platform/mediaLibrary'

export const fileViewer: FileViewer = {
  // Shown in a tab, a page from somebody else would run as the app.
  open: (uri, name) => mediaLibrary.save(uri, name),
}
