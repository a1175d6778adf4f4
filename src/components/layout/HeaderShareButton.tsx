import { useRoute } from '@react-navigation/core'
import { useDispatch } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { request } from '#/core/requests/request'
import { type SharedContent, shareActions } from '#/core/sharing/requests'
import { Share } from '#/design/icons/Share'
import { DarkPalette } from '#/design/palettes'
import { FontSizes } from '#/design/tokens'

type HeaderShareButtonProps = { shareContentType: SharedContent['shareContentType'] }

/** Shares what the screen shows, from the right end of its floating header. */
export function HeaderShareButton({ shareContentType }: HeaderShareButtonProps) {
  const { params } = useRoute()
  const dispatch = useDispatch()

  function share() {
    const id = shownId[shareContentType]?.(Object(params))
    // A link without an id leads nowhere.
    if (id) dispatch(request(shareActions.SHARE_CONTENT, { id, shareContentType }))
  }
  return (
    <CornerButton accessibilityLabel="Share" onPress={share}>
      <Share size={FontSizes.xl} color={DarkPalette.text.contrast} />
    </CornerButton>
  )
}

interface ScreenParams {
  slug?: string
  event?: { id?: string | number; searchId?: string }
}

type Shown = (params: ScreenParams) => string | undefined

const shownId: Partial<Record<SharedContent['shareContentType'], Shown>> = {
  CAREER: ({ slug }) => slug,
  // Found by the search service, an event has its type before its id.
  EVENT: ({ event }) => String(event?.id || event?.searchId || '').replace('events_', ''),
}
