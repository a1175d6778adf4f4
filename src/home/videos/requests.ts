import { requestType } from '#/core/requests/requestType'
import type { VideoChannel } from '#/home/videos/records'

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
