import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { selectIsOnline } from '#/core/common/selectors'
import { request } from '#/core/requests/request'
import { referralActions } from '#/leads/requests'
import { selectPellmarkLead } from '#/leads/selectors'
import { loggedInUserSelector } from '#/profile/selectors'

/** Creates the lead of the user's own application link, once there is a network. */
export function useCreatePellmarkLead() {
  const dispatch = useDispatch()
  const isOnline = useSelector(selectIsOnline)
  const user = useSelector(loggedInUserSelector)
  const lead = useSelector(selectPellmarkLead)
  useEffect(() => {
    if (isOnline && user && !lead)
      dispatch(request(referralActions.CREATE_LEAD, { fastTrack: false }))
  }, [dispatch, isOnline, user, lead])
}
