import { StyleSheet, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { BackgroundGradient } from '#/components/layout/DetailHeading'
import { PageScroll } from '#/components/layout/PageScroll'
import { RemoteImage } from '#/components/media/RemoteImage'
import { pictures } from '#/design/pictures'
import { useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { ProgressRow } from '#/training/kit/AwaitingTrainingProgress'

type TrainingScheduleHeaderImageProps = {
  image?: { url: string } | null
  subtitle: string
  title: string
}

/** The picture that a workout page or a card begins with. */
export const TrainingScheduleHeaderImage = ({
  image,
  subtitle,
  title,
}: TrainingScheduleHeaderImageProps) => (
  <View style={styles.picture}>
    <RemoteImage
      accessibilityLabel=""
      source={image?.url ?? pictures.bmtMarch}
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.band}>
      <BackgroundGradient colors={['transparent', 'black']} />
      <Text tone="utility" style={styles.capitals}>
        {subtitle}
      </Text>
      <Text scale="xxl" tone="utility" weight="heading" style={styles.capitals}>
        {title}
      </Text>
    </View>
  </View>
)

type FitnessPlanProgressProps = {
  name: string
  /** Without it there is no count. */
  exercisesCompleted?: number
  totalExercises?: number
  onPress?: () => void
}

/** A workout card, or one of its routines. */
export function FitnessPlanProgress({
  name,
  exercisesCompleted,
  totalExercises = 0,
  onPress,
}: FitnessPlanProgressProps) {
  const { background } = useTheme()
  const row = (
    <ProgressRow done={exercisesCompleted} total={totalExercises} hasChevron={Boolean(onPress)}>
      <Text scale="l" tone="contrast" weight="heading">
        {name}
      </Text>
      {exercisesCompleted === undefined ? null : (
        <Text scale="s" accessibilityLabel="Exercises Completed">
          {`${exercisesCompleted}/${totalExercises} Exercises Completed`}
        </Text>
      )}
    </ProgressRow>
  )
  const border = { borderWidth: 1, borderColor: background.level2 }
  return onPress ? (
    <Touchable
      activeOpacity={0.85}
      underlayColor={background.level2}
      style={border}
      onPress={onPress}
    >
      {row}
    </Touchable>
  ) : (
    <View style={border}>{row}</View>
  )
}

/** The scrolling body of the pages of plans and workout cards. */
export const FitnessScrollView = styled(PageScroll, ({ background }) => ({
  flex: 1,
  backgroundColor: background.level1,
}))

const styles = StyleSheet.create({
  // Grows with a long title, which would lose its first words.
  picture: { justifyContent: 'flex-end', width: '100%', minHeight: 240 },
  band: { padding: Spacing.m, paddingTop: Spacing.xl },
  capitals: { textTransform: 'uppercase' },
})
