import { type ReactNode, useState } from 'react'
import { Dimensions, type LayoutChangeEvent, View } from 'react-native'
import { part } from '#/components/base/part'
import { Spinner } from '#/components/base/Spinner'
import { EmptyStateHeader, EmptyStateSubHeader } from '#/components/lists/emptyStateParts'
import { Spacing } from '#/design/tokens'

type EmptyResultsProps = {
  icon?: ReactNode
  header?: ReactNode
  subHeader?: ReactNode
  loading?: boolean
  /** Stand at the bottom of the view. */
  children?: ReactNode
}

const WINDOW_HEIGHT = Dimensions.get('window').height

/** In place of a list without results. Where there is little room, the picture goes first. */
export function EmptyResults({ icon, header, subHeader, loading, children }: EmptyResultsProps) {
  const [showDivider, setShowDivider] = useState(true)
  const [showIcon, setShowIcon] = useState(false)

  function fit({ nativeEvent }: LayoutChangeEvent) {
    const { height } = nativeEvent.layout
    setShowDivider(height / WINDOW_HEIGHT > 0.75)
    setShowIcon(height > 300)
  }
  return (
    <Container onLayout={fit}>
      <Content>
        {showIcon && icon}
        {showDivider && <Divider />}
        <EmptyStateHeader weight="heading">{header}</EmptyStateHeader>
        {subHeader ? (
          <EmptyStateSubHeader weight="subheading">{subHeader}</EmptyStateSubHeader>
        ) : null}
        {loading && <Loader size="large" />}
      </Content>
      {children}
    </Container>
  )
}

const Container = part(View, (palette) => ({
  flexGrow: 1,
  flexShrink: 0,
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: Spacing.m,
  backgroundColor: palette.background.level0,
}))

const Content = part(View, {
  flexGrow: 1,
  width: '100%',
  alignItems: 'center',
  justifyContent: 'center',
})

const Divider = part(View, (palette) => ({
  width: '100%',
  height: 1,
  marginVertical: '5%',
  backgroundColor: palette.background.level3,
}))

const Loader = part(Spinner, { padding: Spacing.xl })

/** The same wheel with less room around it, for lists that show nothing else. */
export const MedLoader = part(
  (props: React.ComponentProps<typeof Spinner>) => <Spinner size="large" {...props} />,
  { padding: Spacing.m },
)
