import { useSelector } from 'react-redux'
import { Padding } from '#/components/base/spacing'
import { VNEmptyList } from '#/components/lists/VNEmptyList'
import { selectIsLoadingChatMessages } from '#/messaging/selectors'

/** In place of a chat's members: nothing while they load. `isOpen` is false until the load begins. */
export function NoMembers({ isOpen }: { isOpen: boolean }) {
  const isLoading = useSelector(selectIsLoadingChatMessages)
  return (
    <VNEmptyList
      text={isOpen && !isLoading ? 'The members could not be loaded.' : ''}
      style={Padding.all.l}
    />
  )
}
