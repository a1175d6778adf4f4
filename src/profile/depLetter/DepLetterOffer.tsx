import { type ReactNode, Suspense, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { createIsLoadingSelector } from '#/core/common/selectors'
import { FEATURES, GET_FEATURE_TOGGLES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { seenLetter } from '#/profile/depLetter/seenLetter'

const DepLetterModal = lazyComponent(
  async () => (await import('#/profile/depLetter/DepLetterModal')).DepLetterModal,
)

const selectAreTogglesLoading = createIsLoadingSelector(GET_FEATURE_TOGGLES)

/**
 * For members awaiting training: opens the letter over the home page until it has been closed once on
 * this device. The `children`, which cover the page too, are only drawn while it isn't open.
 */
export function DepLetterOffer({ children }: { children: ReactNode }) {
  const isOffered = useFeatureEnabled(FEATURES.SHOW_DEP_LETTER)
  const areTogglesLoading = useSelector(selectAreTogglesLoading)
  const [isSeen, setIsSeen] = useState<boolean>()
  const [isDecided, setIsDecided] = useState(false)
  useEffect(() => {
    seenLetter.isKnown().then(setIsSeen, () => setIsSeen(true))
  }, [])
  // Otherwise the letter would replace the children that have just appeared.
  if (!isDecided && (isSeen || (isSeen === false && !areTogglesLoading))) setIsDecided(true)
  if (!isDecided) return null
  if (isSeen || !isOffered) return children
  return (
    <Suspense>
      <DepLetterModal onClose={() => setIsSeen(true)} />
    </Suspense>
  )
}
