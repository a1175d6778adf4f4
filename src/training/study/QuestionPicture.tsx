/*
 * Draws the picture of a question at a fixed 80 by 80, or nothing when the image or its url is
 * missing.
 */
import { StyleSheet } from 'react-native'
import { RemoteImage } from '#/components/media/RemoteImage'
import type { Question } from '#/training/records'

export const QuestionPicture = ({ image }: Pick<Question, 'image'>) =>
  image?.url ? (
    <RemoteImage
      source={image.url}
      accessibilityLabel=""
      contentFit="contain"
      style={styles.picture}
    />
  ) : null

const styles = StyleSheet.create({ picture: { width: 80, height: 80, marginTop: 10 } })
