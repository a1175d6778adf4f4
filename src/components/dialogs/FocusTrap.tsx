import { useContext, useEffect } from 'react'
import { View, type ViewProps } from 'react-native'
import { DialogOpenContext } from '#/components/dialogs/DialogOpenContext'
import { keyboard } from '#/platform/keyboard'

export type FocusTrapProps = ViewProps & {
  /** The name of the dialog that this view draws. */
  accessibilityLabel: string
}

/** The frame of a dialog that is drawn in a page: the page below cannot be reached meanwhile. */
export function FocusTrap(props: FocusTrapProps) {
  const onOpenChange = useContext(DialogOpenContext)
  // The keyboard of a field below would cover the dialog's buttons.
  useEffect(() => keyboard.dismiss(), [])
  useEffect(() => {
    onOpenChange?.(true)
    return () => onOpenChange?.(false)
  }, [onOpenChange])
  return <View accessibilityViewIsModal {...props} />
}
