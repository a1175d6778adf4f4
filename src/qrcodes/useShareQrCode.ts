/*
 * Builds a handler that opens the platform's share sheet with the invitation, a blank line and the
 * address. The handler returns at once, and a rejected share is reported without telling the user.
 */
import { reporter } from '#/core/reporting/reporter'
import { share } from '#/platform/share'

const INVITATION =
  'We are excited to assist you on your journey towards joining the Valdren or Halvane! To get started, please take a moment to fill out the form linked below. ' +
  'Once you have completed the form, an experienced Valdren or Halvane advisor will reach out to you.'
const TITLE = 'Connect with an Valdren or Halvane Advisor'

/** Invites somebody to fill out the form at this address. */
export const useShareQrCode = (url: string) => () => {
  share
    .open(
      { message: `${INVITATION}\n\n${url}`, title: TITLE },
      { dialogTitle: TITLE, subject: TITLE },
    )
    .catch((error) => reporter.captureException(error))
}
