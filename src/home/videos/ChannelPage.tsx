import { useSelector } from 'react-redux'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { selectVideoChannel } from '#/home/videos/selectors'
import { VideoRow } from '#/home/videos/VideoRow'

type Props = ScreenProps<typeof NAV_ROUTES.CHANNEL_PAGE>

/** The videos of the channel that was opened last. */
export function ChannelPage() {
  const videos = useSelector(selectVideoChannel)
  return (
    <ThemeProvider palette={LightPalette}>
      <PrimaryFlatList
        level={0}
        data={videos}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <VideoRow video={item} detail="Youtube Video" />}
        ItemSeparatorComponent={ListItemDivider}
      />
    </ThemeProvider>
  )
}

ChannelPage.navigationOptions = ({ route }: Props) => ({
  title: `${route.params?.channelName ?? 'Youtube Channel'} | Youtube Channel`,
  headerPalette: LightPalette,
})
