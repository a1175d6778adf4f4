import { useEffect, useRef, useState } from 'react'
import { Overlay } from '#/components/dialogs/Overlay'
import { useOpening } from '#/components/layout/useOpening'
import { ActionSheet } from '#/components/sheets/ActionSheet'
import { hostActionSheets, type Sheet } from '#/components/sheets/sheetHost'

/** Shows the action sheets of the whole app. Draw one, at the root. */
export function ActionSheetHost() {
  const [shown, setShown] = useState<Sheet & { answer: (index: number) => void }>()
  const [open, setOpen] = useState(false)
  const chosen = useRef(0)
  const { opening, present } = useOpening(open)

  useEffect(
    () =>
      hostActionSheets(
        (sheet) =>
          new Promise((answer) => {
            setShown({ ...sheet, answer })
            setOpen(true)
          }),
      ),
    [],
  )

  // The answer waits until the sheet is gone: what follows may be another dialog.
  useEffect(() => {
    if (!shown || present) return
    setShown(undefined)
    shown.answer(chosen.current)
  }, [shown, present])

  if (!shown || !present) return null

  function choose(index: number) {
    chosen.current = index
    setOpen(false)
  }
  return (
    <Overlay
      label={shown.title ?? shown.message ?? 'Actions'}
      onClose={() => open && choose(shown.cancelIndex)}
    >
      <ActionSheet sheet={shown} opening={opening} onChoose={choose} />
    </Overlay>
  )
}
