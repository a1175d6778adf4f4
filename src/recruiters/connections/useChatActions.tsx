import { useDispatch, useSelector } from 'react-redux'
import type { SheetAction } from '#/components/sheets/showActionSheet'
import { SendMessage } from '#/design/icons/SendMessage'
import { openDirectChat } from '#/messaging/requests'
import { loggedInUserSelector } from '#/profile/selectors'
import { mayChat } from '#/recruiters/connections/messagingRule'
import type { Connection } from '#/recruiters/connections/records'

/** The entry "Chat" of a sheet with ways to reach somebody; empty when the user may not write to them. */
export function useChatActions(person: Connection['profile']): SheetAction[] {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  if (!person || !mayChat(user, person)) return []
  const action = () => dispatch(openDirectChat(person.id))
  return [{ title: 'Chat', icon: <SendMessage />, action }]
}
