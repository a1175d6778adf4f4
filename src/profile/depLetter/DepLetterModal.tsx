/*
 * Loads the letter when it is mounted and shows a spinner until the data arrive, then the picture
 * and a button that opens the PDF. There are two ways out. A failed load calls `onClose` directly,
 * while closing by the user goes through `dismiss`, which marks the letter as seen and logs the
 * event before it tells the parent.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Spinner } from '#/components/base/Spinner'
import { FloatingModal } from '#/components/dialogs/FloatingModal'
import { RemoteImage } from '#/components/media/RemoteImage'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { openUrl } from '#/core/links/openers'
import { reporter } from '#/core/reporting/reporter'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { seenLetter } from '#/profile/depLetter/seenLetter'
import { getBestQualityImage, useGetDepLetter } from '#/profile/depLetter/useGetDepLetter'

const viewed = { category: CATEGORY.DEP_LETTER, action: ACTION.VIEWED_DEP_LETTER }

/** The letter as a modal. The parent unmounts it on `onClose`. */
export function DepLetterModal({ onClose }: { onClose: () => void }) {
  const dispatch = useDispatch()
  const { data: letter, mutate: load } = useGetDepLetter()
  // Runs the latest `onClose` without being a dependency of the effect. DepLetterOffer passes a
  // new function on each render, which would otherwise start another load each time.
  const close = useEffectEvent(onClose)
  // Closes silently when loading fails. The letter is not marked as seen, so it opens again.
  useEffect(() => load(undefined, { onError: () => close() }), [load])

  // The write is awaited, so the parent unmounts the modal only after it has ended. A failed write
  // is reported and goes no further, so the user can close the letter in that case too.
  async function dismiss() {
    // When the write fails, the letter opens again next time.
    await seenLetter.remember().catch((error) => reporter.captureException(error))
    // Logged on closing and not on opening, so a letter that closes itself after a failed load
    // doesn't count as viewed.
    dispatch(request(analyticsActions.LOG_EVENT, viewed, noLoadingOverlay))
    onClose()
  }
  // Undefined while the letter loads and for a letter without a file, hence the check before
  // `openUrl`.
  const pdf = letter?.pdf?.url
  return (
    <ThemeProvider palette={DarkPalette}>
      <FloatingModal accessibilityLabel="DEP Letter" onClose={dismiss}>
        {letter ? (
          <View style={styles.letter}>
            <RemoteImage
              testID="DepLetter"
              accessibilityLabel="DEP Letter"
              source={getBestQualityImage(letter.pdfDisplayImage)}
              contentFit="contain"
              style={styles.picture}
            />
            <Button testID="Download PDF" width="80%" onPress={() => pdf && openUrl(pdf)}>
              Download PDF
            </Button>
          </View>
        ) : (
          <View testID="DepLetterLoadingIndicator" style={styles.loading}>
            <Spinner size="large" />
          </View>
        )}
      </FloatingModal>
    </ThemeProvider>
  )
}

/**
 * The letter is pinned to the bottom at 80% of the height, which leaves the top fifth free. The
 * spinner is centered in the whole area instead.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  letter: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.m,
    // The account tab overlaps the bottom by this much.
    paddingBottom: Spacing.l,
  },
  picture: { width: '90%', height: '80%' },
})
