/*
 * Gathers chat entries and phone entries for the connected recruiter, chat first, and hands back a
 * function that shows them when called. Without a connection both helpers receive undefined.
 */
import { useSelector } from 'react-redux'
import { contactActions } from '#/components/sheets/contactActions'
import { showActionSheet } from '#/components/sheets/showActionSheet'
import { getRecruiterConnectionSelector } from '#/recruiters/connections/selectors'
import { useChatActions } from '#/recruiters/connections/useChatActions'

/** Opens the ways to reach the user's own recruiter. */
export function useRecruiterSheet() {
  const recruiter = useSelector(getRecruiterConnectionSelector)?.profile
  const chat = useChatActions(recruiter)
  const actions = [...chat, ...contactActions(recruiter?.phoneNumber)]
  return () => showActionSheet({ actions })
}
