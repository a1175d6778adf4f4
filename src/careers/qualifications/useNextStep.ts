/*
 * Chooses the label and the action of the button that follows a look at a career's qualifications.
 * A qualified user is sent to apply, with the press logged; others go to a chat with their
 * recruiter or to the search for one.
 */
import { useDispatch, useSelector } from 'react-redux'
import { ACTION, type AnalyticsEvent, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { applyNowAndNavigate } from '#/core/links/referral'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { openDirectChat } from '#/messaging/requests'
import { loggedInUserSelector } from '#/profile/selectors'
import { mayChat } from '#/recruiters/connections/messagingRule'
import { getRecruiterConnectionSelector } from '#/recruiters/connections/selectors'

/** Who qualifies applies; others write to their recruiter, or find one, also when that role has ended. */
export function useNextStep(
  isQualified: boolean | undefined,
  pressed: { label?: string; [detail: string]: unknown },
) {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const recruiter = useSelector(getRecruiterConnectionSelector)?.profile

  // Skips the loading overlay, so that logging doesn't cover the screen.
  const log = (event: AnalyticsEvent) =>
    dispatch(request(analyticsActions.LOG_EVENT, event, noLoadingOverlay))
  // `pressed` is spread first, so its details can't replace the category and action of the event.
  const apply = () =>
    applyNowAndNavigate(log, {
      ...pressed,
      category: CATEGORY.APPLY,
      action: ACTION.APPLY_NOW_CAREER_CLICKED,
    })
  // A connection alone isn't enough for a chat: `mayChat` must agree too, or the recruiter search
  // opens.
  const contactRecruiter = () =>
    dispatch(
      recruiter && mayChat(user, recruiter)
        ? openDirectChat(recruiter.id)
        : navigate(NAV_ROUTES.FIND_RECRUITER_PAGE, { canNavigateBack: true }),
    )
  // While `isQualified` is undefined the user is offered the recruiter, not the application.
  return isQualified
    ? { label: 'Apply Now', onPress: apply }
    : { label: 'Contact Recruiter', onPress: contactRecruiter }
}
