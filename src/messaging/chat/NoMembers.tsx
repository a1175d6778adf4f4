import { useSelector, useStore } from 'react-redux'
import { LoadState } from '#/components/lists/LoadState'
import type { RootState } from '#/core/store/state'
import { updateRequest } from '#/messaging/openChat'
import { selectIsLoadingChatMessages } from '#/messaging/selectors'

/** In place of a chat's members, which load with it. `isOpen` is false until the load begins. */
export function NoMembers({ isOpen }: { isOpen: boolean }) {
  const store = useStore<RootState>()
  const isLoading = useSelector(selectIsLoadingChatMessages)
  function reload() {
    const request = updateRequest(store.getState())
    if (request) store.dispatch(request)
  }
  const state = isOpen && !isLoading ? 'failed' : 'loading'
  return <LoadState load={{ state, reload }} what="members" loading={null} />
}
