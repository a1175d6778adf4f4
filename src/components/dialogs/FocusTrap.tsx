import { View, type ViewProps } from 'react-native'

export type FocusTrapProps = ViewProps & {
  /** The name of the dialog that this view draws. */
  accessibilityLabel: string
}

/** The frame of a dialog that is drawn in a page: the page below cannot be reached meanwhile. */
export function FocusTrap(props: FocusTrapProps) {
  return <View accessibilityViewIsModal {...props} />
}
