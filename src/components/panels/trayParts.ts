import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { EmptyStateHeader } from '#/components/lists/emptyStateParts'
import { LightPalette, withOpacity } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

export const TrayHeader = styled(View, { width: '100%', padding: Spacing.m })

export const TrayHeaderRow = styled(View, { flexDirection: 'row', alignItems: 'center' })

/** Clear of the close button. */
export const TrayHeaderTitle = styled(View, {
  alignSelf: 'center',
  alignItems: 'center',
  maxWidth: '80%',
})

export const TrayHeaderText = styled(Text, { textAlign: 'center' })

/** Holds the close button in the tray's top right corner. */
export const TrayCloseButton = styled(View, { position: 'absolute', top: 0, right: 0, zIndex: 1 })

/** Shown beside a field. */
export const FieldLabel = styled(View, { justifyContent: 'center', paddingHorizontal: Spacing.m })

/** In place of what a tray lists. */
export const EmptyStateText = EmptyStateHeader

/** The strip behind the first message of a new chat. */
export const NewChatInputWrapper = styled(View, (palette) => ({
  alignItems: 'center',
  backgroundColor: withOpacity(palette.background.level0, 0.7),
}))

export const NewChatInput = styled(View, {
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
})

export const borderBottomStyle = {
  borderBottomWidth: 1,
  borderBottomColor: LightPalette.background.accent,
}
