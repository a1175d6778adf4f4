/*
 * Checks that each form of link, a path or a bare id gives the same id, and that empty or null
 * input gives undefined.
 */
import { videoIdOf } from '#/core/links/videoId'

test.each([
  ['https://tube.test/a-B_1?si=xyz', 'a-B_1'],
  ['https://www.tube.test/watch?v=a-B_1', 'a-B_1'],
  ['https://m.tube.test/watch?app=desktop&v=a-B_1&t=30s#top', 'a-B_1'],
  ['https://www.tube.test/embed/a-B_1/?rel=0', 'a-B_1'],
  ['https://videos.test/watch/a-B_1', 'a-B_1'],
  [' /videos/a-B_1 ', 'a-B_1'],
  ['a-B_1', 'a-B_1'],
  ['', undefined],
  [null, undefined],
])('%p is a link to the video %p', (link, id) => {
  expect(videoIdOf(link)).toBe(id)
})
