import { BlurView } from 'expo-blur'
import { cloneElement, type ReactElement, type ReactNode, useState } from 'react'
import {
  type LayoutChangeEvent,
  type RefreshControlProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { styled } from '#/components/base/styled'
import {
  PrimarySectionList,
  type PrimarySectionListProps,
} from '#/components/lists/PrimarySectionList'
import { withOpacity } from '#/design/palettes'

type VNSectionListProps<Item, Section> = Omit<
  PrimarySectionListProps<Item, Section>,
  'refreshControl'
> & {
  /** Stay in place, frosted, while the rows scroll beneath them. */
  renderStickyHeader?: ReactNode
  renderStickyFooter?: ReactNode
  stickyOverlayIntensity?: number
  refreshControl?: ReactElement<RefreshControlProps>
}

export function VNSectionList<Item, Section>({
  renderStickyHeader,
  renderStickyFooter,
  stickyOverlayIntensity = 50,
  refreshControl,
  contentContainerStyle,
  inverted,
  style,
  ...rest
}: VNSectionListProps<Item, Section>) {
  const [headerHeight, setHeaderHeight] = useState<number>()
  const [footerHeight, setFooterHeight] = useState<number>()

  // The top of an inverted list is at the bottom of the screen.
  const [above, below] = inverted ? [footerHeight, headerHeight] : [headerHeight, footerHeight]
  // A browser then scrolls a row that the keyboard reaches clear of the overlays.
  const clearance = { scrollPaddingTop: above, scrollPaddingBottom: below } as ViewStyle
  const measured =
    (!renderStickyHeader || headerHeight !== undefined) &&
    (!renderStickyFooter || footerHeight !== undefined)
  return (
    <View style={styles.fill}>
      {renderStickyHeader && (
        <StickyOverlay
          edge="top"
          intensity={stickyOverlayIntensity}
          onLayout={(event) => setHeaderHeight(heightOf(event))}
        >
          {renderStickyHeader}
        </StickyOverlay>
      )}
      <PrimarySectionList
        // The headers of sections would stay at the top too, beneath the overlay.
        stickySectionHeadersEnabled={
          (inverted ? renderStickyFooter : renderStickyHeader) ? false : undefined
        }
        {...rest}
        inverted={inverted}
        style={[style, clearance]}
        contentContainerStyle={[
          contentContainerStyle,
          above ? { paddingTop: above } : undefined,
          below ? { paddingBottom: below } : undefined,
        ]}
        refreshControl={
          refreshControl &&
          cloneElement(refreshControl, {
            progressViewOffset: above ?? 0,
            refreshing: refreshControl.props.refreshing && measured,
          })
        }
      />
      {renderStickyFooter && (
        <StickyOverlay
          edge="bottom"
          intensity={stickyOverlayIntensity}
          onLayout={(event) => setFooterHeight(heightOf(event))}
        >
          {renderStickyFooter}
        </StickyOverlay>
      )}
    </View>
  )
}

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height

type StickyOverlayProps = {
  edge: 'top' | 'bottom'
  intensity: number
  onLayout: (event: LayoutChangeEvent) => void
  children: ReactNode
}

function StickyOverlay({ edge, children, ...rest }: StickyOverlayProps) {
  return (
    <BlurView tint="light" {...rest} style={[styles.overlay, { [edge]: 0 }]}>
      <StickyOverlayContent>{children}</StickyOverlayContent>
    </BlurView>
  )
}

/** Left free on both sides of what stays in place, so that the list's scroll bar is in sight. */
export const SCROLL_BAR = 5

const StickyOverlayContent = styled(View, (palette) => ({
  flexGrow: 1,
  // Centred in the list, not in the overlay.
  paddingLeft: SCROLL_BAR,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: withOpacity(palette.background.level0, 0.7),
}))

const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlay: { position: 'absolute', left: 0, right: SCROLL_BAR, zIndex: 2 },
})
