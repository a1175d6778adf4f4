/*
 * Reads the channels and the selected channel's videos from the store, and arranges the channels
 * into the sections of a list.
 */
import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'
import type { ChannelVideo, VideoChannel } from '#/home/videos/records'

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
    // flatMap makes a new array, so sorting in place leaves the store alone. Dates are compared as
    // text, and a video without one goes last.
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
