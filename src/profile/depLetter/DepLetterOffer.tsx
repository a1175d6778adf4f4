import { type ReactNode, Suspense, useEffect, useEffectEvent, useState } from 'react'
import { useSelector } from 'react-redux'
import { createIsLoadingSelector } from '#/core/common/selectors'
import { FEATURES, GET_FEATURE_TOGGLES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { lazyComponent } from '#/core/utils/lazyComponent'
import { seenLetter } from '#/profile/depLetter/seenLetter'

const DepLetterModal = lazyComponent(
  async () => (await import('#/profile/depLetter/DepLetterModal')).DepLetterModal,
)

/** How long the children wait for the feature toggles, in milliseconds. */
const TOGGLES_LIMIT = 2000

const selectAreTogglesLoading = createIsLoadingSelector(GET_FEATURE_TOGGLES)

/**
 * For members awaiting training: opens the letter over the home page until it has been closed once on
 * this device. The `children`, which cover the page too, are only drawn while it isn't open. On a slow
 * network they can come first: `onReplace` is called when the letter takes their place.
 */
export function DepLetterOffer({
  children,
  onReplace,
}: {
  children: ReactNode
  onReplace: () => void
}) {
  const isOffered = useFeatureEnabled(FEATURES.SHOW_DEP_LETTER)
  const areTogglesLoading = useSelector(selectAreTogglesLoading)
  const [isSeen, setIsSeen] = useState<boolean>()
  // Until it is known what comes first, nothing: the letter would replace children that have just appeared.
  const [wait, setWait] = useState<'running' | 'over' | 'tooLong'>('running')
  useEffect(() => {
    seenLetter.isKnown().then(setIsSeen, () => setIsSeen(true))
    const timer = setTimeout(
      () => setWait((last) => (last === 'running' ? 'tooLong' : last)),
      TOGGLES_LIMIT,
    )
    return () => clearTimeout(timer)
  }, [])
  if (wait === 'running' && (isSeen || (isSeen === false && !areTogglesLoading))) setWait('over')
  const isOpen = wait !== 'running' && isSeen === false && isOffered
  const replace = useEffectEvent(onReplace)
  useEffect(() => {
    if (isOpen && wait === 'tooLong') replace()
  }, [isOpen, wait])
  if (wait === 'running') return null
  if (!isOpen) return children
  return (
    <Suspense>
      <DepLetterModal onClose={() => setIsSeen(true)} />
    </Suspense>
  )
}
