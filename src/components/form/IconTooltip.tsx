import { type ReactNode, useRef, useState } from 'react'
import { type HostInstance, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { Overlay } from '#/components/dialogs/Overlay'
import { CInfo } from '#/design/icons/CInfo'
import type { IconComponent } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'
import { BorderRadius, FontSizes, Shadows, Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'

export type TooltipPlacement = 'top' | 'bottom'

type IconTooltipProps = {
  icon: ReactNode
  tooltipText: string
  tooltipPlacement?: TooltipPlacement
  accessibilityLabel?: string
  /** Space below the button; negative to lift it. */
  buttonVerticalOffset?: number
  buttonPadding?: number
}

/** A button that explains something in a bubble beside it. */
export function IconTooltip({
  icon,
  tooltipText,
  tooltipPlacement = 'top',
  accessibilityLabel = 'tooltip',
  buttonVerticalOffset = 0,
  buttonPadding = Spacing.m,
}: IconTooltipProps) {
  const button = useRef<HostInstance>(null)
  const [anchor, setAnchor] = useState<Anchor>()

  // The bubble needs the room of the keyboard, which goes first.
  const press = () => {
    if (keyboard.isVisible()) keyboard.dismiss()
    else {
      button.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }))
    }
  }

  return (
    <>
      <View ref={button} collapsable={false} style={{ marginBottom: buttonVerticalOffset }}>
        <Touchable
          accessibilityLabel={accessibilityLabel}
          accessibilityState={{ expanded: anchor !== undefined }}
          onPress={press}
          style={{ padding: buttonPadding }}
        >
          {icon}
        </Touchable>
      </View>
      {anchor ? (
        <Bubble
          anchor={anchor}
          overlap={Math.min(MAX_OVERLAP, buttonPadding)}
          placement={tooltipPlacement}
          text={tooltipText}
          onClose={() => setAnchor(undefined)}
        />
      ) : null}
    </>
  )
}

/** The info button's drawing. */
export function getInfoIcon(
  size: number = Spacing.m,
  color: string = LightPalette.background.action,
  Icon: IconComponent = CInfo,
) {
  return <Icon size={size} color={color} />
}

type Anchor = { x: number; y: number; width: number; height: number }

type BubbleProps = {
  anchor: Anchor
  /** How far the bubble reaches over the empty edge of the button. */
  overlap: number
  placement: TooltipPlacement
  text: string
  onClose: () => void
}

const SIDES = 11
const ENDS = 24
const ARROW = 12
const MAX_OVERLAP = 15

function Bubble({ anchor, overlap, placement, text, onClose }: BubbleProps) {
  const screen = useWindowDimensions()
  const [height, setHeight] = useState(0)
  const above = anchor.y + overlap - ARROW / 2 - height
  const below = anchor.y + anchor.height - overlap + ARROW / 2
  const fits = placement === 'top' ? above >= ENDS : below + height <= screen.height - ENDS
  const onTop = (placement === 'top') === fits
  const top = Math.max(ENDS, onTop ? above : below)
  const middle = anchor.x + anchor.width / 2 - ARROW / 2
  return (
    <Overlay label={text} onClose={onClose}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <View
        pointerEvents="none"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.place, { top, opacity: height ? 1 : 0 }]}
      >
        <Surface style={styles.bubble}>
          <TooltipText accessibilityLabel={text}>{text}</TooltipText>
        </Surface>
        <Surface
          style={[styles.arrow, { left: middle - SIDES }, onTop ? styles.down : styles.up]}
        />
      </View>
    </Overlay>
  )
}

const Surface = styled(View, ({ background }) => ({ backgroundColor: background.level1 }))

const TooltipText = styled(Text, ({ text }) => ({
  padding: Spacing.m,
  color: text.subtle,
  fontSize: FontSizes.s,
  letterSpacing: 0.4,
}))

const styles = StyleSheet.create({
  place: { position: 'absolute', left: SIDES, right: SIDES },
  bubble: { borderRadius: BorderRadius, ...Shadows.blockMid },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    transform: [{ rotate: '45deg' }],
  },
  down: { bottom: -ARROW / 2 },
  up: { top: -ARROW / 2 },
})
