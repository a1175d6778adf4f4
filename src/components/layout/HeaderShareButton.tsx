import { useRoute } from '@react-navigation/core'
import { useStore } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { request } from '#/core/requests/request'
import { type SharedContent, shareActions } from '#/core/sharing/requests'
import type { RootState } from '#/core/store/state'
import { Share } from '#/design/icons/Share'
import { DarkPalette } from '#/design/palettes'
import { FontSizes } from '#/design/tokens'

type HeaderShareButtonProps = { shareContentType: SharedContent['shareContentType'] }

/** Shares what the screen shows, from the right end of its floating header. */
export function HeaderShareButton({ shareContentType }: HeaderShareButtonProps) {
  const { params } = useRoute()
  const store = useStore<RootState>()

  function share() {
    const id = shownId[shareContentType]?.(store.getState(), Object(params))
    // A link without an id leads nowhere.
    if (id) store.dispatch(request(shareActions.SHARE_CONTENT, { id, shareContentType }))
  }
  return (
    <CornerButton accessibilityLabel="Share" onPress={share}>
      <Share size={FontSizes.xl} color={DarkPalette.text.contrast} />
    </CornerButton>
  )
}

type Shown = (state: RootState, params: { slug?: string }) => string | undefined

const shownId: Partial<Record<SharedContent['shareContentType'], Shown>> = {
  CAREER: (_, { slug }) => slug,
  EVENT({ event: { selectedEvent } }) {
    // Found by the search service, an event has its type before its id.
    return String(selectedEvent?.id || selectedEvent?.searchId || '').replace('events_', '')
  },
}
