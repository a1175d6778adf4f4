import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { CardContainer } from '#/components/cards/cardParts'
import { SimpleCard } from '#/components/cards/SimpleCard'
import { MainTabCard } from '#/components/layout/tabParts'
import { ContentVideo } from '#/design/icons/ContentVideo'
import { News } from '#/design/icons/News'
import { Spacing } from '#/design/tokens'
import type { NewsItem } from '#/home/news/slice'
import type { PointOfInterest } from '#/home/poi/records'
import type { ChannelVideo } from '#/home/videos/slice'

type CardProps<Shown> = Omit<ComponentProps<typeof SimpleCard>, 'title'> & Shown

/** Makes a card of a list row, among cards with pictures. */
export const RowCard = ({ children }: { children: ReactNode }) => (
  <MainTabCard>
    <CardContainer style={styles.row}>{children}</CardContainer>
  </MainTabCard>
)

/** A place on the training base. */
export function BrennickCard({
  brennick: { image, title, description },
  ...rest
}: CardProps<{
  brennick: Partial<Pick<PointOfInterest, 'image' | 'title'>> & { description?: string | null }
}>) {
  return (
    <SimpleCard {...rest} image={image?.url} title={title} description={description ?? undefined} />
  )
}

export function NewsCard({
  news: { imageUrl, title, author, publicationDate },
  ...rest
}: CardProps<{ news: Partial<NewsItem> }>) {
  return (
    <SimpleCard
      {...rest}
      image={imageUrl ?? undefined}
      title={title}
      Icon={News}
      iconSize={Spacing.l}
      descriptionComponent={
        <View style={styles.description}>
          <Text scale="s">{author}</Text>
          <Text scale="s" weight="subheading" tone="nonessential">
            {publicationDate}
          </Text>
        </View>
      }
    />
  )
}

export function VideoCard({
  video: { thumbnailUrl, name = '', type = '' },
  ...rest
}: CardProps<{ video: Partial<ChannelVideo> }>) {
  return (
    <SimpleCard {...rest} image={thumbnailUrl} title={name} subtitle={type} Icon={ContentVideo} />
  )
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden', borderRadius: Spacing.xs },
  description: { flex: 1 },
})
