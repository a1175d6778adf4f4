import { useSelector } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { Download } from '#/design/icons/Download'
import { DarkPalette } from '#/design/palettes'
import { IconSizes } from '#/design/tokens'
import { selectBeginnerWorkoutPdf } from '#/fitness/fourteenWeeks/selectors'

/** Opens the plan as a document to print, once it is known where that is. */
export function PlanDownloadButton({ accessibilityLabel }: { accessibilityLabel: string }) {
  const url = useSelector(selectBeginnerWorkoutPdf)?.pdf?.url
  return url ? (
    <CornerButton
      accessibilityLabel={accessibilityLabel}
      onPress={() => handleOpenLinkInBrowser(url)}
    >
      <Download size={IconSizes.m} color={DarkPalette.text.default} />
    </CornerButton>
  ) : null
}
