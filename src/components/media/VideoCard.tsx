import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { CardContainer } from '#/components/cards/cardParts'
import { LightPalette } from '#/design/palettes'
import { VideoView } from '#/platform/VideoView'

type VideoCardProps = {
  video: string
  /** What the video is called. */
  label: string
  /** Pauses while it is false, and goes on where it stood. */
  isInView: boolean
  style?: StyleProp<ViewStyle>
}

/** A video of a gallery, which plays over and over while somebody looks at it. */
export function VideoCard({ video, label, isInView, style }: VideoCardProps) {
  return (
    <CardContainer style={[styles.card, style]}>
      <VideoView
        source={video}
        accessibilityLabel={label}
        playing={isInView}
        loop
        controls
        style={StyleSheet.absoluteFill}
      />
    </CardContainer>
  )
}

const styles = StyleSheet.create({
  card: { aspectRatio: 1, overflow: 'hidden', backgroundColor: LightPalette.background.level1 },
})
