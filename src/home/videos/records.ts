/*
 * Takes both types from the CMS functions' results, so they follow them.
 */
import type { channel, channelVideo } from '#/core/cms/operations/home'

export type ChannelVideo = ReturnType<typeof channelVideo>

export type VideoChannel = ReturnType<typeof channel>
