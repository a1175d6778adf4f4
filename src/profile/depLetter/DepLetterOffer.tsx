import { Suspense, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '#/core/store/state'
import { FEATURES } from '#/core/toggles/requests'
import { selectFeatureEnabled } from '#/core/toggles/slice'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { seenLetter } from '#/profile/depLetter/seenLetter'
import { isATPSelector } from '#/profile/selectors'

const DepLetterModal = lazyComponent(
  async () => (await import('#/profile/depLetter/DepLetterModal')).DepLetterModal,
)

/** The letter is for members who wait for training, where the service has it switched on. */
const isDepLetterOffered = (state: RootState) =>
  isATPSelector(state) && selectFeatureEnabled(state, FEATURES.SHOW_DEP_LETTER)

/** Stands on the home page: shows the letter over it by itself, until it was closed once here. */
export function DepLetterOffer() {
  const isOffered = useSelector(isDepLetterOffered)
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    if (!isOffered) return
    seenLetter.isKnown().then(
      (isKnown) => setIsShown(!isKnown),
      () => undefined,
    )
  }, [isOffered])
  return isOffered && isShown ? (
    <Suspense>
      <DepLetterModal onClose={() => setIsShown(false)} />
    </Suspense>
  ) : null
}
