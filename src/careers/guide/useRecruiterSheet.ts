import { useDispatch, useSelector } from 'react-redux'
import { contactActions } from '#/components/sheets/contactActions'
import { type SheetAction, showActionSheet } from '#/components/sheets/showActionSheet'
import { SendMessage } from '#/design/icons/SendMessage'
import { openDirectChat } from '#/messaging/requests'
import { loggedInUserSelector } from '#/profile/selectors'
import { mayChat } from '#/recruiters/connections/messagingRule'
import { getRecruiterConnectionSelector } from '#/recruiters/connections/selectors'

/** Opens the ways to reach the user's own recruiter. */
export function useRecruiterSheet() {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const recruiter = useSelector(getRecruiterConnectionSelector)?.profile

  function actions(): SheetAction[] {
    if (!recruiter) return []
    const { id: userId, phoneNumber } = recruiter
    const chat = {
      title: 'Chat',
      icon: <SendMessage />,
      action: () => dispatch(openDirectChat(userId)),
    }
    return [...(mayChat(user, recruiter) ? [chat] : []), ...contactActions(phoneNumber)]
  }
  return () => showActionSheet({ actions: actions() })
}
