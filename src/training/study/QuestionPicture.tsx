import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'
import type { Question } from '#/training/records'

export const QuestionPicture = ({ image }: Pick<Question, 'image'>) =>
  image?.url ? (
    <Image source={image.url} accessibilityLabel="" contentFit="contain" style={styles.picture} />
  ) : null

const styles = StyleSheet.create({ picture: { width: 80, height: 80, marginTop: 10 } })
