import { View } from 'react-native'
import { part } from '#/components/base/part'
import { Text } from '#/components/base/Text'
import { EmptyStateHeader } from '#/components/lists/emptyStateParts'
import { LightPalette, withOpacity } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

export const TrayHeader = part(View, { width: '100%', padding: Spacing.m })

export const TrayHeaderRow = part(View, { flexDirection: 'row', alignItems: 'center' })

export const TrayHeaderTitle = part(View, { width: '100%', alignItems: 'center' })

export const TrayHeaderText = part(Text, { maxWidth: '80%', textAlign: 'center' })

/** Holds the close button in the tray's top right corner. */
export const TrayCloseButton = part(View, { position: 'absolute', top: 0, right: 0, zIndex: 1 })

/** Stands beside a field. */
export const FieldLabel = part(View, { justifyContent: 'center', paddingHorizontal: Spacing.m })

/** In place of what a tray lists. */
export const EmptyStateText = EmptyStateHeader

/** The strip behind the first message of a new chat. */
export const NewChatInputWrapper = part(View, (palette) => ({
  alignItems: 'center',
  backgroundColor: withOpacity(palette.background.level0, 0.7),
}))

export const NewChatInput = part(View, {
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
})

export const borderBottomStyle = {
  borderBottomWidth: 1,
  borderBottomColor: LightPalette.background.accent,
}
