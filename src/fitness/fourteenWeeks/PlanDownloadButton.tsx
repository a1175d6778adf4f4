/*
 * Fetches the document through the store and turns its address into a header button that opens the
 * browser. Until then it renders nothing.
 */
import { useSelector } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { Download } from '#/design/icons/Download'
import { DarkPalette } from '#/design/palettes'
import { IconSizes } from '#/design/tokens'
import { fourteenWeekActions as actions } from '#/fitness/fourteenWeeks/requests'
import { selectBeginnerWorkoutPdf } from '#/fitness/fourteenWeeks/selectors'

/** For the header: loads the address of the printable plan, and opens it. */
export function PlanDownloadButton({ accessibilityLabel }: { accessibilityLabel: string }) {
  const document = useSelector(selectBeginnerWorkoutPdf)
  // The document, its `pdf` and the address can each be missing, and all of these cases hide the
  // button.
  const url = document?.pdf?.url
  // Loading goes on without the overlay, so the page under the header stays usable meanwhile.
  useLoad(document, request(actions.GET_BEGINNER_WORKOUT_PDF, undefined, noLoadingOverlay))
  return url ? (
    <CornerButton
      accessibilityLabel={accessibilityLabel}
      onPress={() => handleOpenLinkInBrowser(url)}
    >
      <Download size={IconSizes.m} color={DarkPalette.text.default} />
    </CornerButton>
  ) : null
}
