/*
 * Lists the videos that the store holds for the selected channel. The route brings only the
 * channel's name, for the title, so the videos must be in the store before the page is opened.
 */
import { useSelector } from 'react-redux'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { ListItemDivider } from '#/components/lists/listParts'
import { lightNavigationOptions } from '#/components/navigation/options'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { ContentVideo } from '#/design/icons/ContentVideo'
import { selectVideoChannel } from '#/home/videos/slice'
import { VideoRow } from '#/home/videos/VideoRow'

type Props = ScreenProps<typeof NAV_ROUTES.CHANNEL_PAGE>

/** The videos of the channel that was opened last. */
export function ChannelPage() {
  // Not tied to the route: selecting another channel changes the list of a page that is already
  // open.
  const videos = useSelector(selectVideoChannel)
  return (
    <CategoriesFlatList
      data={videos}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <VideoRow video={item} detail="Youtube Video" />}
      ItemSeparatorComponent={ListItemDivider}
      ListEmptyComponent={
        <EmptyResults icon={<ContentVideo size={120} />} header="No Videos Found" />
      }
    />
  )
}

// Params may be missing altogether, and the name too; the title then reads 'Youtube Channel |
// Youtube Channel'.
ChannelPage.navigationOptions = ({ route }: Props) => ({
  title: `${route.params?.channelName ?? 'Youtube Channel'} | Youtube Channel`,
  ...lightNavigationOptions,
})
