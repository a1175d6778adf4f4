import { createSelector } from 'reselect'
import { videoIdOf } from '#/core/links/videoId'
import type { RootState } from '#/core/store/state'
import { type BmtGalleryPhoto, galleryPhotosArray } from '#/flights/galleryPhotos'
import type { BmtWeek, DisplayedModule, DisplayedWeek } from '#/flights/weeks/records'

export const selectRawBMTWeeks = (state: RootState) => state.bmt.BMTWeeks

const withVideo = <Week extends BmtWeek>(week: Week) => ({
  ...week,
  videoPlaceholder: week.videoPlaceholder?.formats?.medium?.url,
  videoUrl: videoIdOf(week.videoUrl),
})

/** The introduction and the training weeks. */
const selectDisplayedWeeks = createSelector(selectRawBMTWeeks, (weeks) =>
  weeks.map(
    (week): DisplayedWeek => ({
      ...withVideo(week),
      photos: galleryPhotosArray(week.photos ?? []),
    }),
  ),
)

export const selectBMTIntro = (state: RootState) => selectDisplayedWeeks(state)[0]

/** The training weeks, without the introduction. */
export const selectBMTContent = createSelector(selectDisplayedWeeks, (weeks) => weeks.slice(1))

/** By position, 0 for the first week after the introduction. A week without photos has no entry. */
export const selectBMTPhotosByWeek = createSelector(selectBMTContent, (weeks) => {
  const byWeek: (readonly BmtGalleryPhoto[] | undefined)[] = []
  for (const [at, { photos }] of weeks.entries()) if (photos.length) byWeek[at] = photos
  return byWeek
})

/** The picture of the graduation coins, among the photos of the last week that has any. */
export const selectBMTCoinsPhoto = createSelector(
  selectBMTPhotosByWeek,
  (byWeek) =>
    byWeek.at(-1)?.find(({ original }) => /\/week8_Coins_/i.test(original ?? ''))?.original,
)

export const otsModules = (state: RootState) => state.ots.otsModules

export const selectOTSModules = createSelector(otsModules, (modules) =>
  modules.map((module): DisplayedModule => {
    const { medium, small, thumbnail } = module.videoPlaceholder?.formats ?? {}
    return {
      ...module,
      videoPlaceholder: medium?.url ?? small?.url ?? thumbnail?.url,
      videoUrl: videoIdOf(module.videoUrl),
    }
  }),
)
