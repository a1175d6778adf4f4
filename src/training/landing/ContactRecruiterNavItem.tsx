import { PanelSeparator } from '#/components/panels/Panel'
import { contactActions } from '#/components/sheets/contactActions'
import { showActionSheet } from '#/components/sheets/showActionSheet'
import { ContactRecruiter } from '#/design/icons/ContactRecruiter'
import type { Connection } from '#/recruiters/connections/records'
import { useChatActions } from '#/recruiters/connections/useChatActions'
import { QuickLinkRow } from '#/training/kit/QuickLinks'

/** Offers the ways to reach the member's recruiter, if there are any. */
export function ContactRecruiterNavItem({ recruiter: { profile } }: { recruiter: Connection }) {
  const chat = useChatActions(profile)
  const actions = [...contactActions(profile?.phoneNumber), ...chat]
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
