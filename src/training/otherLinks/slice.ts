import { Record, type RecordOf } from 'immutable'
import { slice } from '#/core/store/slice'
import type { OtherLink } from '#/training/otherLinks/records'
import { otherLinksActions } from '#/training/otherLinks/requests'

interface OtherLinksFields {
  otherLinks: readonly OtherLink[]
}

type OtherLinksState = RecordOf<OtherLinksFields>

declare module '#/core/store/state' {
  interface RootState {
    otherLinks: OtherLinksState
  }
}

const OtherLinksState = Record<OtherLinksFields>({ otherLinks: [] })

export const otherLinks = slice(OtherLinksState(), (on) => {
  on(otherLinksActions.GET_OTHER_LINKS, (state, links) => state.set('otherLinks', links))
})
