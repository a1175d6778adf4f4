import { Platform } from 'react-native'
import { share } from '#/platform/share'

export interface FileViewer {
  /** Opens a file on the device in the app that the user has for its kind. */
  open(uri: string, name: string): Promise<void>
}

/** Lets the other app read the file, which belongs to this one. */
const GRANT_READ_PERMISSION = 1

export const fileViewer: FileViewer = {
  async open(uri) {
    // iOS offers its viewers, and where to keep the file, in the share sheet.
    if (Platform.OS !== 'android') return share.openFile(uri)
    const [{ getContentUriAsync }, { startActivityAsync }] = await Promise.all([
      import('expo-file-system/legacy'),
      import('expo-intent-launcher'),
    ])
    await startActivityAsync('android.intent.action.VIEW', {
      data: await getContentUriAsync(uri),
      flags: GRANT_READ_PERMISSION,
    })
  },
}
