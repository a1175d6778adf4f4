import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { referralActions } from '#/leads/requests'
import { selectIsLoadingReferrals } from '#/leads/selectors'

const loadReferrals = () => request(referralActions.GET_REFERRALS, undefined, noLoadingOverlay)

/** Loads the list of leads and referrals when the page opens, and again on demand. */
export function useReferralLoad() {
  const dispatch = useDispatch()
  const isLoading = useSelector(selectIsLoadingReferrals)
  useEffect(() => {
    dispatch(loadReferrals())
  }, [dispatch])
  return { isLoading, load: () => void dispatch(loadReferrals()) }
}
