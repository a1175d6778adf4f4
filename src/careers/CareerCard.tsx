/*
 * Shows one career as a card and builds the address of its picture. A caller's other props go on
 * to SimpleCard, but they are spread first, so the label, image, title, subtitle, icon and
 * description set here win over them.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { getTextFromHtml } from '#/careers/html'
import type { CareerReference } from '#/careers/records'
import { Text } from '#/components/base/Text'
import { SimpleCard } from '#/components/cards/SimpleCard'
import { config } from '#/core/config/config'
import { UtilityExplore } from '#/design/icons/UtilityExplore'

/** Career pictures are on the service's public web site. */
export const careerImage = ({ image }: Pick<CareerReference, 'image'>) =>
  image?.small ? `${config.urls.valdrenWebsiteUrl}/${image.small}` : undefined

type CareerCardProps = ComponentProps<typeof SimpleCard> & { career: CareerReference }

/** A career in a list. A screen reader adds what the card says to its label. */
export function CareerCard({ career, accessibilityLabel, ...rest }: CareerCardProps) {
  const { mustache, title } = career
  // The plain text serves both the spoken label and the two visible lines. Empty parts are
  // filtered out of the label: "Career Category Button" with no mustache, the title "Medic" and no
  // description reads "Career Category Button, Medic".
  const description = getTextFromHtml(career.careerInfo?.description)
  return (
    <SimpleCard
      {...rest}
      accessibilityLabel={[accessibilityLabel, mustache, title, description]
        .filter(Boolean)
        .join(', ')}
      image={careerImage(career)}
      title={title}
      subtitle={mustache}
      Icon={UtilityExplore}
      descriptionComponent={
        description ? (
          <Text numberOfLines={2} style={styles.description}>
            {description}
          </Text>
        ) : undefined
      }
    />
  )
}

const styles = StyleSheet.create({ description: { flex: 1 } })
