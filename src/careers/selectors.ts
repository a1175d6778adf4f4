import { createSelector } from 'reselect'
import type { RootState } from '#/core/store/state'

export const selectAllCareers = (state: RootState) => state.careers.allCareers
export const selectCareerSpecialties = (state: RootState) => state.careers.specialties

/** The specialty codes to pick from, and first that there is none. */
export const selectVdscOptions = createSelector(selectAllCareers, (careers) => [
  { label: 'No VDSC', value: '', key: '' },
  ...careers
    .flatMap((career) => {
      const code = career.vdscCode
      return code ? { label: code, value: code, key: code, career } : []
    })
    .sort((a, b) => a.label.localeCompare(b.label)),
])
