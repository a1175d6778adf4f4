/*
 * Gives screens a mutation that hands an event to the analytics client with the reduced data of
 * the user in the store. It settles before the event is sent, and passes the category on
 * unfiltered, unlike the `logEvent` saga.
 */
import { useSelector } from 'react-redux'
import { analytics } from '#/core/analytics/client'
import type { AnalyticsEvent } from '#/core/analytics/records'
import { transformUserData } from '#/core/analytics/user'
import { useMutation } from '#/core/queries/queries'
import type { RootState } from '#/core/store/state'

interface LoggedEvent {
  eventType: string
  data?: Omit<AnalyticsEvent, 'action'>
}

/** Logs an event from a screen that uses the query cache instead of request sagas. */
export function useLogEvent() {
  const user = useSelector((state: RootState) => state.user.loggedInUser)
  return useMutation({
    mutationKey: ['logEvent'],
    // Without `data`, the empty default leaves label, value and category undefined.
    mutationFn: async ({ eventType, data: { label, value, category } = {} }: LoggedEvent) =>
      analytics.track(eventType, { label, value, user: transformUserData(user), category }),
  })
}
