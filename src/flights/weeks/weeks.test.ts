import type { RootState } from '#/core/store/state'
import type { BmtWeek } from '#/flights/weeks/records'
import {
  selectBMTCoinsPhoto,
  selectBMTContent,
  selectBMTIntro,
  selectBMTPhotosByWeek,
  selectOTSModules,
} from '#/flights/weeks/selectors'
import { BmtState, OtsState } from '#/flights/weeks/slice'

const media = (name: string, ...sizes: string[]) => ({
  formats: Object.fromEntries(sizes.map((size) => [size, { url: `${name}/${size}` }])),
})
const photo = (id: number, week: number, ...sizes: string[]) => ({
  id,
  week,
  image: media(`p${id}`, ...sizes),
})

const weeks: BmtWeek[] = [1, 2, 3, 4].map((order) => ({
  id: order,
  order,
  title: `Week ${order}`,
  videoUrl: order === 2 ? 'https://videos.test/watch/abc' : null,
  videoPlaceholder: media(`w${order}`, 'medium'),
  photos: order === 3 ? [photo(9, 2, 'thumbnail'), { id: 10, week: 2 }] : [],
}))

test('weeks show their own photos and videos', () => {
  const state = { bmt: BmtState({ BMTWeeks: weeks }) } as RootState
  expect(selectBMTContent(state)[0]?.videoUrl).toBe('abc')
  const only = { thumbnail: 'p9/thumbnail', hiRes: 'p9/thumbnail', original: 'p9/thumbnail' }
  expect(selectBMTPhotosByWeek(state)).toMatchObject([undefined, [{ key: 'photo-9', ...only }]])
  expect(selectBMTIntro(state)?.videoPlaceholder).toBe('w1/medium')
})

test('the coins are among the photos of the last week that has any', () => {
  const coins = (week: number) => ({
    id: week,
    week,
    image: { formats: { large: { url: `https://cms.test/WEEK8_coins_${week}.jpg` } } },
  })
  const find = (...photos: NonNullable<BmtWeek['photos']>) => {
    const BMTWeeks = [weeks[0], ...photos].map((_, order) => ({
      id: order,
      order,
      title: '',
      photos: photos.slice(order - 1, order),
    }))
    return selectBMTCoinsPhoto({ bmt: BmtState({ BMTWeeks }) } as RootState)
  }
  expect(find(coins(1), coins(3))).toContain('coins_3')
  expect(find(coins(1), photo(2, 3, 'large'))).toBeUndefined()
})

test('the cover of a module comes in the best size up to medium', () => {
  const modules = [
    ['thumbnail', 'large'],
    ['thumbnail', 'small', 'medium'],
  ].map((sizes, id) => ({ id, order: id, title: '', videoPlaceholder: media('m', ...sizes) }))
  const state = { ots: OtsState({ otsModules: modules }) } as RootState
  expect(selectOTSModules(state).map(({ videoPlaceholder }) => videoPlaceholder)).toEqual([
    'm/thumbnail',
    'm/medium',
  ])
})
