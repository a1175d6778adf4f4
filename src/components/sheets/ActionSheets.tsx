import { Suspense, useEffect, useState } from 'react'
import { whenSheetsAreNeeded } from '#/components/sheets/sheetHost'
import { lazyComponent } from '#/core/utils/lazyComponent'

const ActionSheetHost = lazyComponent(
  async () => (await import('#/components/sheets/ActionSheetHost')).ActionSheetHost,
)

/** The action sheets of the app. What draws them comes with the first. */
export function ActionSheets() {
  const [isNeeded, setIsNeeded] = useState(false)
  useEffect(() => whenSheetsAreNeeded(() => setIsNeeded(true)), [])
  return isNeeded ? (
    <Suspense>
      <ActionSheetHost />
    </Suspense>
  ) : null
}
