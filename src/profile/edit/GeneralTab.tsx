import { useSelector } from 'react-redux'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { ApplicantFields } from '#/profile/edit/ApplicantFields'
import { EditTab } from '#/profile/edit/EditTab'
import { PersonFields } from '#/profile/edit/PersonFields'
import { RecruiterFields } from '#/profile/edit/RecruiterFields'
import { useReloadProfile } from '#/profile/edit/useReloadProfile'
import { isRecruiterSelector, selectIsGettingUserData } from '#/profile/selectors'

export function GeneralTab() {
  const reload = useReloadProfile()
  const isRecruiter = useSelector(isRecruiterSelector)
  const isLoading = useSelector(selectIsGettingUserData)

  return (
    <EditTab refreshControl={<ThemedRefreshControl refreshing={isLoading} onRefresh={reload} />}>
      <PersonFields />
      {isRecruiter ? <RecruiterFields /> : <ApplicantFields />}
    </EditTab>
  )
}
