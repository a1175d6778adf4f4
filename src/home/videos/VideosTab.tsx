/*
 * Switches the videos tab between two lists. While a text is searched for, it shows the results of
 * the shared home search; otherwise it loads all channels and shows them in one section, with
 * their videos in another. Both lists draw their videos with the same row.
 */
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider, ListItemSectionDivider } from '#/components/lists/listParts'
import { PrimarySectionList } from '#/components/lists/PrimarySectionList'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { ContentVideo } from '#/design/icons/ContentVideo'
import { Spacing } from '#/design/tokens'
import { VNA_TYPES } from '#/home/search/records'
import { SearchResults } from '#/home/search/SearchResults'
import { dismissesKeyboard, useSearchResults } from '#/home/search/useSearchResults'
import {
  type ChannelVideo,
  channelIds,
  selectVideoChannels,
  type VideoChannel,
  videoActions,
} from '#/home/videos/slice'
import { ChannelRow, VideoRow } from '#/home/videos/VideoRow'

/** All channels and their videos, or the videos that were searched for. */
export function VideosTab() {
  // The hook runs before the early return, as hooks must run in the same order at each render.
  // Here searching follows the last search, not what is being typed.
  const { searching, ...found } = useSearchResults(VNA_TYPES.VIDEO)
  if (!searching) return <AllVideos />
  return (
    <SearchResults {...found} what="Videos" renderRow={(result) => <VideoRow video={result} />} />
  )
}

/**
 * A component of its own, so that the channels are requested only once this list is shown, not
 * while search results take its place.
 */
function AllVideos() {
  const sections = useSelector(selectVideoChannels)
  const load = useLoad(sections, request(videoActions.GET_ALL_CHANNELS), { refresh: 'onOpen' })
  if (load.state !== 'loaded')
    return (
      <LoadState
        load={load}
        what="videos"
        loading={<EmptyResults icon={icon} header="Loading videos..." />}
        empty={<EmptyResults icon={icon} header="No Videos Found" />}
      />
    )
  // The footer finds the last section by identity, which works because the list gets the very
  // array that is compared. With a single section there is no divider.
  return (
    <PrimarySectionList
      {...dismissesKeyboard}
      level={0}
      sections={sections}
      stickySectionHeadersEnabled={false}
      // A video of two channels is listed twice.
      keyExtractor={({ etag, id }, index) => `${etag ?? id} ${index}`}
      renderSectionHeader={({ section }) => (
        <Heading style={styles.heading}>
          {section.id === channelIds.CHANNELS ? 'Collections' : 'Videos'}
        </Heading>
      )}
      renderItem={({ item }) =>
        isVideo(item) ? <VideoRow video={item} /> : <ChannelRow channel={item} />
      }
      ItemSeparatorComponent={ListItemDivider}
      renderSectionFooter={({ section }) =>
        section === sections.at(-1) ? null : <ListItemSectionDivider />
      }
    />
  )
}

/**
 * Goes by the presence of the key, not its value: a video whose videoId is undefined still gets a
 * video row.
 */
const isVideo = (item: VideoChannel | ChannelVideo): item is ChannelVideo => 'videoId' in item

/**
 * One element shared by the loading and empty views. It may stand below AllVideos because it is
 * read only when that renders.
 */
const icon = <ContentVideo size={120} />

const styles = StyleSheet.create({ heading: { padding: Spacing.m } })
