import type { ReactElement } from 'react'
import { presentSheet, type Sheet } from '#/components/sheets/sheetHost'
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

/**
 * Lets the user choose one of these actions, runs it and resolves with its index. An entry
 * "Cancel" is added at the end unless the caller has a cancel entry of its own.
 */
export async function showActionSheet(options: ActionSheetOptions): Promise<number> {
  const sheet = makeSheet(options)
  const index = await presentSheet(sheet)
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
