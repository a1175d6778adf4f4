/*
 * Fits a career into the general card, for the carousel and for the single selected career.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { careerImage } from '#/careers/CareerCard'
import type { Career } from '#/careers/records'
import { useLineLimit } from '#/components/base/fontScale'
import { Text } from '#/components/base/Text'
import { SimpleCard } from '#/components/cards/SimpleCard'

type SmallCareerCardProps = ComponentProps<typeof SimpleCard> & { career: Career }

/** A picture, and below it the career's category and title. */
export function SmallCareerCard({ career, ...rest }: SmallCareerCardProps) {
  const lineLimit = useLineLimit()
  // The order of props matters: a caller can replace the spoken label, but not the picture or the
  // texts, which come after the spread. A career without a category leaves the upper text blank,
  // since the optional chain skips `toUpperCase` too.
  return (
    <SimpleCard
      accessibilityLabel={career.title}
      {...rest}
      image={careerImage(career)}
      descriptionComponent={
        <View style={styles.texts}>
          <Text weight="heading" numberOfLines={lineLimit(1)}>
            {career.careerCategory?.title.toUpperCase()}
          </Text>
          <Text weight="subheading" numberOfLines={lineLimit(1)}>
            {career.title}
          </Text>
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({ texts: { flex: 1 } })
