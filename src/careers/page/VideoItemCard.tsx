import { MediumCard } from '#/components/cards/MediumCard'
import { ContentVideo } from '#/design/icons/ContentVideo'
import { IconSizes } from '#/design/tokens'
import { openVideo } from '#/home/videos/openVideo'
import type { ChannelVideo } from '#/home/videos/slice'

/** A video; plays on the site of the public video service. */
export const VideoItemCard = ({ item }: { item: ChannelVideo }) => (
  <MediumCard
    image={item.thumbnailUrl}
    Icon={ContentVideo}
    iconSize={IconSizes.xl}
    title={item.name}
    numberOfLinesTitle={3}
    accessibilityLabel={item.name}
    onPress={() => openVideo(item.videoId)}
  />
)
