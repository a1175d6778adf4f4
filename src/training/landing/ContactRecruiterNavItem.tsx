import { useDispatch } from 'react-redux'
import { contactActions } from '#/components/sheets/contactActions'
import { showActionSheet } from '#/components/sheets/showActionSheet'
import { ContactRecruiter } from '#/design/icons/ContactRecruiter'
import { SendMessage } from '#/design/icons/SendMessage'
import { openDirectChat } from '#/messaging/requests'
import type { Connection } from '#/recruiters/connections/records'
import { QuickLinkRow } from '#/training/kit/QuickLinks'

/** Offers the ways to reach the member's recruiter. */
export function ContactRecruiterNavItem({ recruiter }: { recruiter: Connection }) {
  const dispatch = useDispatch()
  const { id, phoneNumber } = recruiter.profile ?? {}

  function chat() {
    if (id) dispatch(openDirectChat(id))
  }
  const actions = [
    ...contactActions(phoneNumber),
    { title: 'Chat', icon: <SendMessage />, action: chat },
  ]
  return (
    <QuickLinkRow
      label="Contact Your Recruiter"
      icon={<ContactRecruiter />}
      onPress={() => showActionSheet({ actions })}
    />
  )
}
