import { type ReactNode, useState } from 'react'
import { Dimensions, type LayoutChangeEvent, View } from 'react-native'
import { Spinner } from '#/components/base/Spinner'
import { styled } from '#/components/base/styled'
import { EmptyStateHeader, EmptyStateSubHeader } from '#/components/lists/emptyStateParts'
import { Spacing } from '#/design/tokens'

type EmptyResultsProps = {
  icon?: ReactNode
  header?: ReactNode
  subHeader?: ReactNode
  loading?: boolean
  /** A button below the texts: a toast would cover one at the bottom. */
  action?: ReactNode
  /** Shown at the bottom of the view. */
  children?: ReactNode
}

const WINDOW_HEIGHT = Dimensions.get('window').height

/** In place of a list without results. Where there is little room, the picture goes first. */
export function EmptyResults({
  icon,
  header,
  subHeader,
  loading,
  action,
  children,
}: EmptyResultsProps) {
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
        {action}
      </Content>
      {children}
    </Container>
  )
}

const Container = styled(View, (palette) => ({
  flexGrow: 1,
  flexShrink: 0,
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: Spacing.m,
  // The account tab rises out of the tab bar and would touch a button at the end.
  paddingBottom: Spacing.l,
  backgroundColor: palette.background.level0,
}))

const Content = styled(View, {
  flexGrow: 1,
  width: '100%',
  alignItems: 'center',
  justifyContent: 'center',
})

const Divider = styled(View, (palette) => ({
  width: '100%',
  height: 1,
  marginVertical: '5%',
  backgroundColor: palette.background.level3,
}))

const Loader = styled(Spinner, { padding: Spacing.xl })

/** The same wheel with less room around it, for lists that show nothing else. */
export const MedLoader = styled(
  (props: React.ComponentProps<typeof Spinner>) => <Spinner size="large" {...props} />,
  { padding: Spacing.m },
)
