import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { DelayedLoadingView } from '#/components/base/LoadingView'
import { authActions } from '#/core/auth/actions'
import { commonActions } from '#/core/common/actions'
import { createIsLoadingSelector, selectIsLoading } from '#/core/common/selectors'
import { action } from '#/core/requests/requestType'
import { useIsLongWait } from '#/core/utils/useIsLongWait'
import { backKey } from '#/platform/backKey'

/**
 * In milliseconds. A request without a response must not lock the user out: after this time the page shows
 * its own spinner. A new account takes longer, since a second "Verify" would lead back to this step after
 * the account is complete.
 */
const LONGEST_COVER = { page: 10_000, newAccount: 60_000 }

const selectIsVerifying = createIsLoadingSelector(authActions.VERIFY_AND_CREATE_ACCOUNT)
const selectIsCreating = createIsLoadingSelector(authActions.CREATE_ACCOUNT)

/** Blocks touches while a global load runs. The back key leaves a page whose answer takes long. */
export function Navigating() {
  return useSelector(selectIsLoading) ? <Cover /> : null
}

function Cover() {
  const dispatch = useDispatch()
  const isLongWait = useIsLongWait()
  const isVerifying = useSelector(selectIsVerifying)
  const isNewAccount = useSelector(selectIsCreating) || isVerifying
  const limit = LONGEST_COVER[isNewAccount ? 'newAccount' : 'page']
  const uncover = useEffectEvent(() => dispatch(action(commonActions.END_GLOBAL_LOADS, {})))
  useEffect(() => {
    const timer = setTimeout(() => uncover(), limit)
    return () => clearTimeout(timer)
  }, [limit])
  useEffect(
    () =>
      backKey.watch(() => {
        if (isLongWait) uncover()
        // Passed on to the page, unless a second press would interrupt a short navigation.
        return !isLongWait
      }),
    [isLongWait],
  )
  return <DelayedLoadingView />
}
