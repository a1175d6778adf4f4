import type { ImageProps } from 'expo-image'
import type { ReactNode } from 'react'
import { Dimensions, View, type ViewProps } from 'react-native'
import { styled } from '#/components/base/styled'
import { RemoteImage } from '#/components/media/RemoteImage'
import { NAV_HEADER_HEIGHT, NAV_HEIGHT } from '#/components/navigation/sizes'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'

type DetailHeadingProps = ImageProps & {
  children?: ReactNode
  /** Without the status bar above it. */
  containerHeight?: number
  /** Puts the content at the top, in the middle, instead of at the bottom. */
  centerContent?: boolean
}

const STATUS_BAR_HEIGHT = NAV_HEIGHT - NAV_HEADER_HEIGHT
const DEFAULT_HEIGHT = Dimensions.get('window').height / 3 + NAV_HEADER_HEIGHT

/**
 * A picture behind the head of a page, which fades into the page below. Its top is dimmed, or the white
 * buttons of the header could not be seen on a light picture.
 */
export function DetailHeading({
  children,
  containerHeight = DEFAULT_HEIGHT,
  centerContent = false,
  ...picture
}: DetailHeadingProps) {
  const { background } = useTheme()
  const minHeight = containerHeight + STATUS_BAR_HEIGHT
  const Layout = centerContent ? CenteredContent : Content
  return (
    <Wrapper style={{ minHeight }}>
      <Background style={{ height: minHeight }}>
        <RemoteImage accessibilityLabel="" contentFit="cover" {...picture} style={{ flex: 1 }} />
        <BackgroundGradient colors={['rgba(0,0,0,0.4)', 'rgba(0,0,0,0) 35%', background.level0]} />
      </Background>
      <Layout>{children}</Layout>
    </Wrapper>
  )
}

const Wrapper = styled(View, ({ background }) => ({
  width: '100%',
  backgroundColor: background.level0,
}))

const Background = styled(View, { position: 'absolute', top: 0, left: 0, width: '100%' })

/** Colours from top to bottom, over the whole of what holds it. */
export const BackgroundGradient = styled<ViewProps, { colors: readonly string[] }>(
  View,
  (_palette, { colors }) => ({
    position: 'absolute',
    inset: 0,
    backgroundImage: `linear-gradient(${colors.join(', ')})`,
  }),
)

const Content = styled(View, {
  flexGrow: 1,
  justifyContent: 'flex-end',
  paddingTop: NAV_HEIGHT,
  paddingHorizontal: Spacing.m,
  paddingBottom: Spacing.xl,
})

const CenteredContent = styled(View, {
  flexGrow: 1,
  alignItems: 'center',
  paddingTop: STATUS_BAR_HEIGHT + Spacing.xl,
  paddingHorizontal: Spacing.m,
})
