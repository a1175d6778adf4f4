/*
 * Gives the career qualifications page its frame: a wrapper that fills the free space with the
 * base background, and a padded block that sets the category, in the secondary style, above the
 * career's title.
 */
import { View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

export const CareerQualificationsPageWrapper = styled(View, {
  flex: 1,
  backgroundColor: LightPalette.background.level0,
})

const Titles = styled(View, { gap: Spacing.xs, padding: Spacing.m })

/** Which career the page is about. */
export const CareerQualificationsHeader = ({
  category,
  title,
}: {
  category?: string
  title?: string
}) => (
  <Titles>
    <Heading type="secondary" scale="xl">
      {category}
    </Heading>
    <Heading>{title}</Heading>
  </Titles>
)
