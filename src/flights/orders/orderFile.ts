import { files } from '#/platform/files'
import { share } from '#/platform/share'

const PREFIX = 'data:application/pdf;base64,'

/** "ALPHA, BRAVO C" as "Alpha-Bravo c-Orders.pdf". */
export function orderFileName(graduateName = '') {
  const parts = graduateName
    .split(', ')
    .filter((part) => part.trim())
    .map((part) => part.charAt(0).toUpperCase() + part.slice(1).toLowerCase())
  // Characters that would lead out of the folder, or that file systems refuse.
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is replaced
  return [...parts, 'Orders.pdf'].join('-').replace(/[/\\:\u0000-\u001f\u007f]/g, '_')
}

/** Keeps the orders on the device and offers them to other apps. */
export async function shareOrders(dataUri: string, graduateName: string | undefined) {
  if (!dataUri.startsWith(PREFIX)) throw new Error('The orders are not a PDF')
  const uri = await files.write(orderFileName(graduateName), dataUri.slice(PREFIX.length))
  await share.openFile(uri, { mimeType: 'application/pdf', dialogTitle: 'Orders' })
}
