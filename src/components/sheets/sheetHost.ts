import type { SheetAction } from '#/components/sheets/showActionSheet'
import { NavigationService } from '#/core/navigation/NavigationService'

/** A sheet as it is shown: there is always an entry that cancels. */
export type Sheet = {
  title?: string
  message?: string
  entries: readonly SheetAction[]
  cancelIndex: number
  /** -1 when no entry is marked. */
  destructiveIndex: number
}

/** Shows the sheet and answers the chosen entry's place, the cancel entry's when it is left. */
type Present = (sheet: Sheet) => Promise<number>

let present: Present | undefined
let askForHost: (() => void) | undefined
const waiting: (() => void)[] = []
let isOpen = false

/** What draws the sheets of the app registers itself here. */
export function hostActionSheets(how: Present): () => void {
  present = how
  for (const goOn of waiting.splice(0)) goOn()
  return () => {
    if (present !== how) return
    present = undefined
    isOpen = false
  }
}

/** What is called when a sheet is to be shown and nothing is there yet that draws it. */
export function whenSheetsAreNeeded(ask: () => void): () => void {
  askForHost = ask
  return () => {
    if (askForHost === ask) askForHost = undefined
  }
}

async function presentWhenHosted(sheet: Sheet): Promise<number> {
  if (!present) {
    const page = NavigationService.getCurrentRoute()?.key
    askForHost?.()
    await new Promise<void>((resolve) => waiting.push(resolve))
    // On a slow network the user may be on another page by now.
    if (NavigationService.getCurrentRoute()?.key !== page || NavigationService.isMenuOpen())
      return sheet.cancelIndex
  }
  return present?.(sheet) ?? sheet.cancelIndex
}

/**
 * Shows a sheet and answers the place of the chosen entry. While one is open there is no other, and
 * the answer is -1: a button may be pressed again before its sheet has covered it.
 */
export async function presentSheet(sheet: Sheet): Promise<number> {
  if (!present && !askForHost) throw new Error('There is no ActionSheetHost to show this sheet')
  if (isOpen) return -1
  isOpen = true
  const chosen = await presentWhenHosted(sheet)
  isOpen = false
  return chosen
}
