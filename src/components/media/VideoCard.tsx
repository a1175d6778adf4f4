import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { CardContainer } from '#/components/cards/cardParts'
import { LightPalette } from '#/design/palettes'
import { VideoView } from '#/platform/VideoView'

type VideoCardProps = {
  video: string
  /** What the video is called. */
  label: string
  /** Pauses while false, and resumes from the same position. */
  isInView: boolean
  style?: StyleProp<ViewStyle>
}

/** A video of a gallery, which loops while it is in view. */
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
