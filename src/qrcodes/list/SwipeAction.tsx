import type { ReactNode } from 'react'
import { View } from 'react-native'
import { IconButton } from '#/components/base/IconButton'
import { styled } from '#/components/base/styled'
import { Spacing } from '#/design/tokens'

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
