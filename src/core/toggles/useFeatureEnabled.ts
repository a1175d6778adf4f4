import { useSelector } from 'react-redux'
import type { RootState } from '#/core/store/state'
import { selectFeatureEnabled } from '#/core/toggles/slice'

/** Whether a feature toggle is on for the user. */
export const useFeatureEnabled = (name: string) =>
  useSelector((state: RootState) => selectFeatureEnabled(state, name))
