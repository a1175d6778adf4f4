import type { RootState } from '#/core/store/state'
import type { Flight } from '#/flights/records'
import { FlightState } from '#/flights/slice'
import type { BmtWeek } from '#/flights/weeks/records'
import {
  selectBMTCoinsPhoto,
  selectBMTContent,
  selectBMTIntro,
  selectBMTPhotosByWeek,
  selectLandingImage,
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

const stateOf = (bmtphotos?: Flight['bmtphotos']) =>
  ({
    bmt: BmtState({ BMTWeeks: weeks }),
    flight: FlightState({
      flight: bmtphotos ? { id: 1, squadronName: '', fromRqdApi: false, bmtphotos } : null,
    }),
  }) as RootState

test('weeks show their own photos, or those of the selected flight', () => {
  const example = stateOf()
  expect(selectBMTContent(example)[0]?.videoUrl).toBe('abc')
  const only = { thumbnail: 'p9/thumbnail', hiRes: 'p9/thumbnail', original: 'p9/thumbnail' }
  expect(selectBMTPhotosByWeek(example)).toMatchObject([undefined, [{ key: 'photo-9', ...only }]])
  expect(selectLandingImage(example)).toBe('w1/medium')

  const own = stateOf([photo(1, 1, 'small', 'large'), photo(2, 3, 'medium'), photo(3, 9, 'small')])
  expect(selectBMTPhotosByWeek(own).map((photos) => photos?.map(({ photoId }) => photoId))).toEqual(
    [[1], undefined, [2]],
  )
  expect(selectBMTContent(own)[0]?.photos).toMatchObject([
    { hiRes: 'p1/small', original: 'p1/large' },
  ])
  expect(selectLandingImage(own)).toMatch(/^p[123]\//)
  expect(selectBMTIntro(own)?.photos).toEqual([])
})

test('the coins are among the photos of the last week that has any', () => {
  const coins = (week: number) => ({
    id: week,
    week,
    image: { formats: { large: { url: `https://cms.test/WEEK8_coins_${week}.jpg` } } },
  })
  expect(selectBMTCoinsPhoto(stateOf([coins(1), coins(3)]))).toContain('coins_3')
  expect(selectBMTCoinsPhoto(stateOf([coins(1), photo(2, 3, 'large')]))).toBeUndefined()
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
