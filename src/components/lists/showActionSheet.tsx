import type { ReactElement } from 'react'
import { Close } from '#/design/icons/Close'
import type { IconProps } from '#/design/icons/icon'

export const actionTypes = { CANCEL: 'CANCEL', DESTRUCTIVE: 'DESTRUCTIVE' } as const

export type SheetAction = {
  title: string
  /** Drawn beside the title, in the sheet's own size and colour. */
  icon?: ReactElement<IconProps>
  /** Runs when this entry is chosen, once the sheet is gone. */
  action?: () => void
  type?: (typeof actionTypes)[keyof typeof actionTypes]
}

export type ActionSheetOptions = {
  actions: readonly SheetAction[]
  title?: string
  message?: string
  /** Leaves the cross off the cancel entry that the sheet adds. */
  excludeCancelIcon?: boolean
}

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
let lastSheet: Promise<unknown> = Promise.resolve()

/** What draws the sheets of the app registers itself here. */
export function hostActionSheets(how: Present): () => void {
  present = how
  for (const goOn of waiting.splice(0)) goOn()
  return () => {
    if (present === how) present = undefined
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
    askForHost?.()
    await new Promise<void>((resolve) => waiting.push(resolve))
  }
  return present?.(sheet) ?? sheet.cancelIndex
}

/**
 * Lets the user choose one of these actions, runs it and answers its place in the list. An entry
 * "Cancel" stands at the end unless the caller has a cancel entry of its own.
 */
export async function showActionSheet(options: ActionSheetOptions): Promise<number> {
  if (!present && !askForHost) throw new Error('There is no ActionSheetHost to show this sheet')
  const sheet = makeSheet(options)
  const answer = lastSheet.then(() => presentWhenHosted(sheet))
  lastSheet = answer
  const index = await answer
  sheet.entries[index]?.action?.()
  return index
}

function makeSheet({ actions, title, message, excludeCancelIcon }: ActionSheetOptions): Sheet {
  const cancelIndex = actions.findIndex(({ type }) => type === actionTypes.CANCEL)
  const added = { title: 'Cancel', icon: excludeCancelIcon ? undefined : <Close /> }
  return {
    title,
    message,
    entries: cancelIndex < 0 ? [...actions, added] : actions,
    cancelIndex: cancelIndex < 0 ? actions.length : cancelIndex,
    destructiveIndex: actions.findIndex(({ type }) => type === actionTypes.DESTRUCTIVE),
  }
}
