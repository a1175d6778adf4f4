import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { RemoteImage } from '#/components/media/RemoteImage'
import { Valdren } from '#/design/icons/Valdren'
import { Spacing } from '#/design/tokens'

type PictureProps = {
  /** The address of the picture; without one there is the service's emblem. */
  icon?: string
  /** Faint until it is earned. */
  achieved?: boolean
}

/** The picture of an achievement. It fills its container. */
export const AchievementPicture = ({ icon, achieved = false }: PictureProps) => (
  <View style={[styles.fill, !achieved && styles.faint]}>
    {icon ? (
      <RemoteImage source={icon} accessibilityLabel="" contentFit="contain" style={styles.fill} />
    ) : (
      <Valdren size="100%" tone="action" />
    )}
  </View>
)

const LARGEST = 320

/** The same picture, large and centred on the screen. */
export function LargeAchievementPicture(props: PictureProps) {
  const { width, height } = useWindowDimensions()
  // On a low screen the texts below have to be in sight, too.
  const side = Math.min(width * 0.85 - 2 * Spacing.m, height * 0.4, LARGEST)
  return (
    <View style={[styles.large, { width: side, height: side }]}>
      <AchievementPicture {...props} />
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  faint: { opacity: 0.2 },
  large: { alignSelf: 'center' },
})
