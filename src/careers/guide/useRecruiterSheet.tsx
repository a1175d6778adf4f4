/*
 * Builds the sheet's entries from the connected recruiter's profile: a chat, and with a phone
 * number also a call and a text. The returned function is meant for a press handler.
 */
import { useDispatch, useSelector } from 'react-redux'
import { type SheetAction, showActionSheet } from '#/components/sheets/showActionSheet'
import { openUrl } from '#/core/links/openers'
import { request } from '#/core/requests/request'
import { MobileChat } from '#/design/icons/MobileChat'
import { Phone } from '#/design/icons/Phone'
import { SendMessage } from '#/design/icons/SendMessage'
import { cleanPhoneNumber } from '#/leads/prospect'
import { messageActions, messageType } from '#/messaging/requests'
import { getRecruiterConnectionSelector } from '#/recruiters/connections/selectors'

/** Opens the ways to reach the user's own recruiter. */
export function useRecruiterSheet() {
  const dispatch = useDispatch()
  const recruiter = useSelector(getRecruiterConnectionSelector)?.profile

  function actions(): SheetAction[] {
    // Without a connected recruiter there is nobody to reach, so there are no entries.
    if (!recruiter) return []
    const { id: userId, phoneNumber } = recruiter
    const chat = { userId, chatType: messageType.DIRECT }
    // A missing number stays falsy, and then both phone entries are left out while the chat
    // remains.
    const number = phoneNumber && cleanPhoneNumber(phoneNumber)
    return [
      {
        title: 'Chat',
        icon: <SendMessage />,
        action: () => dispatch(request(messageActions.NAVIGATE_TO_CHAT, chat)),
      },
      ...(number
        ? [
            { title: 'Call', icon: <Phone />, action: () => openUrl(`tel:${number}`) },
            { title: 'Text', icon: <MobileChat />, action: () => openUrl(`sms:${number}`) },
          ]
        : []),
    ]
  }
  // The entries are built at the press and not on each render.
  return () => showActionSheet({ actions: actions() })
}
