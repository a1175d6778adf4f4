import { useDispatch, useSelector } from 'react-redux'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { request } from '#/core/requests/request'
import { ApplicantFields } from '#/profile/edit/ApplicantFields'
import { EditTab } from '#/profile/edit/EditTab'
import { PersonFields } from '#/profile/edit/PersonFields'
import { RecruiterFields } from '#/profile/edit/RecruiterFields'
import { userActions } from '#/profile/requests'
import { isRecruiterSelector, selectIsGettingUserData } from '#/profile/selectors'

export function GeneralTab() {
  const dispatch = useDispatch()
  const isRecruiter = useSelector(isRecruiterSelector)
  const isLoading = useSelector(selectIsGettingUserData)

  function refresh() {
    const quietly = { globalLoad: false }
    dispatch(request(userActions.GET_LOGGED_IN_USER, undefined, quietly))
    dispatch(request(userActions.GET_LOGGED_IN_USER_DATA, undefined, quietly))
  }

  return (
    <EditTab refreshControl={<ThemedRefreshControl refreshing={isLoading} onRefresh={refresh} />}>
      <PersonFields />
      {isRecruiter ? <RecruiterFields /> : <ApplicantFields />}
    </EditTab>
  )
}
