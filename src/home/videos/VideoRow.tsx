/*
 * Draws the rows for videos and channels, in the full lists as well as in search results. Pressing
 * a video opens it in the browser, while pressing a channel dispatches a request and leaves
 * loading and navigation to the saga.
 */
import { useDispatch } from 'react-redux'
import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import { request } from '#/core/requests/request'
import { AngleRight } from '#/design/icons/AngleRight'
import { ContentVideo } from '#/design/icons/ContentVideo'
import { ContentVideoCollection } from '#/design/icons/ContentVideoCollection'
import { IconSizes } from '#/design/tokens'
import { openVideo } from '#/home/videos/openVideo'
import { type ChannelVideo, type FoundChannel, videoActions } from '#/home/videos/slice'

interface VideoRowProps {
  /**
   * Partial, since a search result may lack any of the fields.
   */
  video: Partial<ChannelVideo>
  detail?: string
}

/** A video; plays on the site of the public video service. */
export function VideoRow({ video, detail }: VideoRowProps) {
  // Without a detail, the type is put before 'Video'; a missing type leaves just 'Video', with no
  // space before it.
  const { name, type, thumbnailUrl, videoId } = video
  return (
    <ThumbnailListItem
      primary={{ title: name, detail: detail ?? [type, 'Video'].filter(Boolean).join(' ') }}
      image={thumbnailUrl}
      overlay={<ContentVideo />}
      onPress={() => openVideo(videoId)}
    />
  )
}

/**
 * Passes on the whole channel, as the saga uses its videos if it has them and otherwise its id or
 * searchId.
 */
export function ChannelRow({ channel }: { channel: FoundChannel }) {
  const dispatch = useDispatch()
  const { name, type, thumbnailUrl } = channel
  return (
    <ThumbnailListItem
      primary={{ title: name, detail: type }}
      image={thumbnailUrl}
      overlay={<ContentVideoCollection />}
      actionIcon={<AngleRight size={IconSizes.s} />}
      onPress={() => dispatch(request(videoActions.NAVIGATE_TO_CHANNEL, { channel }))}
    />
  )
}
