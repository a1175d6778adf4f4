import { useDispatch } from 'react-redux'
import { showActionSheet } from '#/components/sheets/showActionSheet'
import { openUrl } from '#/core/links/openers'
import { request } from '#/core/requests/request'
import { ContactRecruiter } from '#/design/icons/ContactRecruiter'
import { MobileChat } from '#/design/icons/MobileChat'
import { Phone } from '#/design/icons/Phone'
import { SendMessage } from '#/design/icons/SendMessage'
import { cleanPhoneNumber } from '#/leads/prospect'
import { messageActions, messageType } from '#/messaging/requests'
import type { Connection } from '#/recruiters/connections/records'
import { QuickLinkRow } from '#/training/kit/QuickLinks'

/** Offers the ways to reach the member's recruiter. */
export function ContactRecruiterNavItem({ recruiter }: { recruiter: Connection }) {
  const dispatch = useDispatch()
  const { id, phoneNumber } = recruiter.profile ?? {}

  function chat() {
    if (!id) return
    const params = { userId: id, chatType: messageType.DIRECT }
    dispatch(request(messageActions.NAVIGATE_TO_CHAT, params))
  }
  const ways = [{ title: 'Chat', icon: <SendMessage />, action: chat }]
  if (phoneNumber) {
    const number = cleanPhoneNumber(phoneNumber)
    ways.unshift(
      { title: 'Call', icon: <Phone />, action: () => openUrl(`tel:${number}`) },
      { title: 'Text', icon: <MobileChat />, action: () => openUrl(`sms:${number}`) },
    )
  }
  return (
    <QuickLinkRow
      label="Contact Your Recruiter"
      icon={<ContactRecruiter />}
      onPress={() => showActionSheet({ actions: ways })}
    />
  )
}
