import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { ChannelVideo, VideoChannel } from '#/home/videos/records'
import { videoActions } from '#/home/videos/requests'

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
