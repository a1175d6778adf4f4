import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { careerImage } from '#/careers/CareerCard'
import type { Career } from '#/careers/records'
import { Text } from '#/components/base/Text'
import { SimpleCard } from '#/components/cards/SimpleCard'

type SmallCareerCardProps = ComponentProps<typeof SimpleCard> & { career: Career }

/** A picture, and below it the career's category and title. */
export const SmallCareerCard = ({ career, ...rest }: SmallCareerCardProps) => (
  <SimpleCard
    accessibilityLabel={career.title}
    {...rest}
    image={careerImage(career)}
    descriptionComponent={
      <View style={styles.texts}>
        <Text weight="heading" numberOfLines={1}>
          {career.careerCategory?.title.toUpperCase()}
        </Text>
        <Text weight="subheading" numberOfLines={1}>
          {career.title}
        </Text>
      </View>
    }
  />
)

const styles = StyleSheet.create({ texts: { flex: 1 } })
