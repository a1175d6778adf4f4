import { channel } from '#/core/cms/operations/home'
import { DAY } from '#/core/dates/dates'
import { listOf } from '#/core/http/schemas'
import { useContentQuery } from '#/core/queries/content'
import type { ChannelVideo, VideoChannel } from '#/home/videos/slice'

/** The type of the channels that are about careers in general. */
const CAREERS = 'Careers'

/** The videos of channels whose type is a word of the category's title, then those about any career. */
export function relatedVideos(channels: readonly VideoChannel[], category = ''): ChannelVideo[] {
  const ofTypes = (...types: string[]) =>
    channels.filter(({ type = '' }) => types.includes(type)).flatMap(({ videos }) => videos ?? [])
  return [...ofTypes(...category.split(' ')), ...ofTypes(CAREERS)]
}

/** None while they load or when that fails: the page does without them. */
export function useRelatedVideos(category?: string) {
  const { data = [] } = useContentQuery(['channels'], listOf(channel), 'channels?populate=*', {
    staleTime: DAY,
  })
  return relatedVideos(data, category)
}
