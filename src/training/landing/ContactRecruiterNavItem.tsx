import { useDispatch, useSelector } from 'react-redux'
import { PanelSeparator } from '#/components/panels/Panel'
import { contactActions } from '#/components/sheets/contactActions'
import { showActionSheet } from '#/components/sheets/showActionSheet'
import { ContactRecruiter } from '#/design/icons/ContactRecruiter'
import { SendMessage } from '#/design/icons/SendMessage'
import { openDirectChat } from '#/messaging/requests'
import { loggedInUserSelector } from '#/profile/selectors'
import { mayChat } from '#/recruiters/connections/messagingRule'
import type { Connection } from '#/recruiters/connections/records'
import { QuickLinkRow } from '#/training/kit/QuickLinks'

/** Offers the ways to reach the member's recruiter, if there are any. */
export function ContactRecruiterNavItem({ recruiter }: { recruiter: Connection }) {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const { profile } = recruiter

  function chat() {
    if (profile) dispatch(openDirectChat(profile.id))
  }
  const actions = contactActions(profile?.phoneNumber)
  if (mayChat(user, profile)) actions.push({ title: 'Chat', icon: <SendMessage />, action: chat })
  if (!actions.length) return null
  return (
    <>
      <PanelSeparator />
      <QuickLinkRow
        label="Contact Your Recruiter"
        icon={<ContactRecruiter />}
        onPress={() => showActionSheet({ actions })}
      />
    </>
  )
}
