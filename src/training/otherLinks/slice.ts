/*
 * Keeps the fetched links in an immutable record, together with the request that fills it and the
 * selector that reads it.
 */
import { Record, type RecordOf } from 'immutable'
import type { otherLink } from '#/core/cms/operations/training'
import { requestType } from '#/core/requests/requestType'
import { slice } from '#/core/store/slice'
import type { RootState } from '#/core/store/state'

/** A page on the web that members who wait for training should know. */
export type OtherLink = ReturnType<typeof otherLink>

export const otherLinksActions = {
  GET_OTHER_LINKS: requestType<undefined, OtherLink[]>('GET_OTHER_LINKS'),
}

interface OtherLinksFields {
  otherLinks: readonly OtherLink[]
}

type OtherLinksState = RecordOf<OtherLinksFields>

/**
 * Adds this branch to the type of the whole store. The key must equal the name under which the
 * slice is registered, or the selector reads undefined.
 */
declare module '#/core/store/state' {
  interface RootState {
    otherLinks: OtherLinksState
  }
}

const OtherLinksState = Record<OtherLinksFields>({ otherLinks: [] })

export const otherLinks = slice(OtherLinksState(), (on) => {
  // A new answer replaces the whole list, so links that are no longer delivered disappear.
  on(otherLinksActions.GET_OTHER_LINKS, (state, links) => state.set('otherLinks', links))
})

export const selectOtherLinks = (state: RootState) => state.otherLinks.otherLinks
