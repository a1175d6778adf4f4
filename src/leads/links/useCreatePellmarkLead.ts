import { useEffect, useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectIsOnline } from '#/core/common/selectors'
import { request } from '#/core/requests/request'
import { referralActions } from '#/leads/requests'
import { selectIsCreatingLead, selectPellmarkLead } from '#/leads/selectors'
import { loggedInUserIdSelector } from '#/profile/selectors'

/**
 * Creates the lead of the user's own application link, once there is a network. A failure is repeated
 * only after the next reconnect.
 */
export function useCreatePellmarkLead() {
  const dispatch = useDispatch()
  const isOnline = useSelector(selectIsOnline)
  const userId = useSelector(loggedInUserIdSelector)
  const lead = useSelector(selectPellmarkLead)
  // A second request would create a second lead: the first can't be taken back.
  const isCreating = useSelector(selectIsCreatingLead)
  const requestedFor = useRef<string | null>(null)
  useEffect(() => {
    if (!isOnline) requestedFor.current = null
    if (!isOnline || !userId || lead || isCreating || requestedFor.current === userId) return
    requestedFor.current = userId
    dispatch(request(referralActions.CREATE_LEAD, { fastTrack: false }))
  }, [dispatch, isOnline, userId, lead, isCreating])
}
