import { Record, type RecordOf } from 'immutable'
import { createSelector } from 'reselect'
import type { channel, channelVideo } from '#/core/cms/operations/home'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

export type ChannelVideo = ReturnType<typeof channelVideo>

export type VideoChannel = ReturnType<typeof channel>

/** A channel or a search result, which may lack the videos, or the id. */
export type FoundChannel = Partial<Omit<VideoChannel, 'videos'>> & {
  videos?: unknown
  searchId?: string
}

export const videoActions = {
  GET_ALL_CHANNELS: requestType<undefined, readonly VideoChannel[]>('GET_ALL_CHANNELS'),
  /** Opens the page of a channel, whose videos are loaded first when they are missing. */
  NAVIGATE_TO_CHANNEL: requestType<{ channel: FoundChannel }, VideoChannel>('NAVIGATE_TO_CHANNEL'),
}

interface VideoFields {
  videoChannels: readonly VideoChannel[]
  /** The videos of the channel that was opened last. */
  selectedVideoChannel: readonly ChannelVideo[]
}

export type VideoState = RecordOf<VideoFields>

declare module '#/core/store/state' {
  interface RootState {
    video: VideoState
  }
}

export const VideoState = Record<VideoFields>({ videoChannels: [], selectedVideoChannel: [] })

export const video = slice(VideoState(), (on) => {
  on(videoActions.GET_ALL_CHANNELS, (state, channels) => state.set('videoChannels', channels))
  on(videoActions.NAVIGATE_TO_CHANNEL, (state, { videos = [] }) =>
    state.set('selectedVideoChannel', videos),
  )
})

export const selectVideoChannel = (state: RootState) => state.video.selectedVideoChannel

export const channelIds = { CHANNELS: 'CHANNELS', VIDEOS: 'VIDEOS' } as const

interface VideoSection {
  id: keyof typeof channelIds
  data: readonly (VideoChannel | ChannelVideo)[]
}

/** The channels, and all their videos, the newest first. Empty sections are left out. */
export const selectVideoChannels = createSelector(
  (state: RootState) => state.video.videoChannels,
  (channels) => {
    const videos = channels
      .flatMap((channel) => channel.videos ?? [])
      .sort((a, b) => (b.publishedAt ?? '').localeCompare(a.publishedAt ?? ''))
    const sections: VideoSection[] = [
      { id: channelIds.CHANNELS, data: channels },
      { id: channelIds.VIDEOS, data: videos },
    ]
    return sections.filter(({ data }) => data.length > 0)
  },
)
