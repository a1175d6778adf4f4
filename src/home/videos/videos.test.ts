/*
 * Runs the video channel saga and the video selectors against a store whose network answers are
 * fixed by request path. The first test follows a channel from the navigation request through the
 * fetch to the opened screen; the second needs no saga, and gives the selector a hand-made state.
 */
import {
  selectVideoChannel,
  selectVideoChannels,
  VideoState,
  video,
  videoActions,
} from '#/home/videos/slice'
import { videoChannelSagas } from '#/home/videos/tasks'
import { startFeature } from '#/testing/startFeature'

const clip = (id: number, publishedAt: string) => ({ id, videoId: `v${id}`, publishedAt })

test('a found channel opens with its videos, also when it turns out to have none', async () => {
  const { request, sent, store, opened } = startFeature({
    slices: { video },
    tasks: [videoChannelSagas],
    answers: {
      'GET /channels/15?populate=*': { id: 15, name: 'Flying', videos: [clip(1, '')] },
      'GET /channels/16?populate=*': { id: 16, name: 'Empty' },
    },
  })
  const open = async (channel: object) => {
    await request(videoActions.NAVIGATE_TO_CHANNEL, { channel })
    return selectVideoChannel(store.getState()).map(({ id }) => id)
  }
  expect(await open({ searchId: 'channels_15' })).toEqual([1])
  expect(await open({ id: 16 })).toEqual([])
  expect(await open({ id: 17, name: 'Here', videos: [clip(2, '')] })).toEqual([2])
  // Two requests for three channels: the third was passed with its name and videos and opened
  // without a fetch.
  expect(sent()).toHaveLength(2)
  expect(opened().map(([, params]) => params)).toEqual([
    { channelName: 'Flying' },
    { channelName: 'Empty' },
    { channelName: 'Here' },
  ])
})

test('the videos of all channels are listed newest first', () => {
  const videoChannels = [
    { id: 1, videos: [clip(1, '2026-01-01'), clip(2, '2026-03-01')] },
    { id: 2 },
    { id: 3, videos: [clip(3, '2026-02-01')] },
  ]
  const state = { video: VideoState({ videoChannels }) }
  const [channels, videos] = selectVideoChannels(state as never)
  expect(channels?.data).toHaveLength(3)
  // The dates run March, February, January for clips 2, 3 and 1. Channel 2 has no videos and adds
  // none here, yet it counts among the three above.
  expect(videos?.data.map(({ id }) => id)).toEqual([2, 3, 1])
})
