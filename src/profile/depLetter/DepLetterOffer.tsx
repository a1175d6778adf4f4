import { type ReactNode, Suspense, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '#/core/store/state'
import { FEATURES, selectFeatureEnabled } from '#/core/toggles/slice'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { seenLetter } from '#/profile/depLetter/seenLetter'
import { isATPSelector } from '#/profile/selectors'

const DepLetterModal = lazyComponent(
  async () => (await import('#/profile/depLetter/DepLetterModal')).DepLetterModal,
)

/** Behind a feature toggle, for members awaiting training. */
const isDepLetterOffered = (state: RootState) =>
  isATPSelector(state) && selectFeatureEnabled(state, FEATURES.SHOW_DEP_LETTER)

/**
 * Opens the letter over the home page until it has been closed once on this device. Only then follow the
 * `children`, which cover the page too.
 */
export function DepLetterOffer({ children }: { children: ReactNode }) {
  const isOffered = useSelector(isDepLetterOffered)
  const [isNew, setIsNew] = useState<boolean>()
  useEffect(() => {
    if (!isOffered) return
    seenLetter.isKnown().then(
      (isKnown) => setIsNew(!isKnown),
      () => setIsNew(false),
    )
  }, [isOffered])
  if (!isOffered || isNew === false) return children
  return isNew ? (
    <Suspense>
      <DepLetterModal onClose={() => setIsNew(false)} />
    </Suspense>
  ) : null
}
