import { type ReactNode, Suspense, useEffect, useState } from 'react'
import { FEATURES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { seenLetter } from '#/profile/depLetter/seenLetter'

const DepLetterModal = lazyComponent(
  async () => (await import('#/profile/depLetter/DepLetterModal')).DepLetterModal,
)

/**
 * For members awaiting training: opens the letter over the home page until it has been closed once on
 * this device. The `children`, which cover the page too, are only drawn while it isn't open.
 */
export function DepLetterOffer({ children }: { children: ReactNode }) {
  const isOffered = useFeatureEnabled(FEATURES.SHOW_DEP_LETTER)
  const [isSeen, setIsSeen] = useState<boolean>()
  // Read before the feature toggles arrive, which would otherwise remove the children for a moment.
  useEffect(() => {
    seenLetter.isKnown().then(setIsSeen, () => setIsSeen(true))
  }, [])
  if (isSeen === undefined) return null
  if (isSeen || !isOffered) return children
  return (
    <Suspense>
      <DepLetterModal onClose={() => setIsSeen(true)} />
    </Suspense>
  )
}
