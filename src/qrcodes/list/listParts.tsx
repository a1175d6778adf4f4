import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IconButton } from '#/components/base/IconButton'
import { styled } from '#/components/base/styled'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { FindEvents } from '#/design/icons/FindEvents'
import { Spacing } from '#/design/tokens'

export const QrCodesListContainer = styled(View, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level0,
}))

export const QrCodesListHeader = styled(View, (palette) => ({
  borderBottomWidth: 1,
  borderBottomColor: palette.background.level1,
}))

export const NoQrCodes = () => (
  <EmptyResults
    icon={<FindEvents size={140} />}
    header="No Results"
    subHeader="No results were found matching your search criteria."
  />
)

type SwipeActionProps = {
  accessibilityLabel: string
  backgroundColor: string
  loading: boolean
  onPress: () => void
  children: ReactNode
}

/** What a swipe reveals beside a row. */
export const SwipeAction = ({ backgroundColor, children, ...button }: SwipeActionProps) => (
  <SwipeActionCell style={{ backgroundColor }}>
    <IconButton variant="ghost" tone="default" width="auto" {...button}>
      <SwipeActionContent>{children}</SwipeActionContent>
    </IconButton>
  </SwipeActionCell>
)

// Wide enough for all labels, so that none changes the row.
const SwipeActionCell = styled(View, {
  minWidth: Spacing.xl * 2,
  justifyContent: 'center',
  paddingHorizontal: Spacing.s,
})

const SwipeActionContent = styled(View, { alignItems: 'center', gap: Spacing.xs })
