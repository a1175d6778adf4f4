import { useSelector } from 'react-redux'
import type { Career } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import { request } from '#/core/requests/request'
import { type LoadOptions, useLoad } from '#/core/requests/useLoad'
import { loggedInUserSelector } from '#/profile/selectors'

/**
 * Loads what a career requires of the user, or of a recruiter's members. Without its rules everybody
 * would qualify, so they are loaded again when a reload of the career's category has dropped them.
 */
export function useCareerRules(career: Career | undefined, options?: LoadOptions) {
  const isSignedIn = useSelector(loggedInUserSelector) !== null
  const { slug = '', mustache, vdscCode } = career ?? {}
  const load = request(careersActions.GET_CAREER_QUALIFICATIONS, {
    career: { slug, mustache, vdscCode },
  })
  return useLoad(career?.careerQualifications, career && isSignedIn ? load : null, options)
}
