import { useSelector } from 'react-redux'
import { useRecruiterInformation } from '#/leads/recruiterRecord'
import { loggedInUserSelector, militaryRankSelector } from '#/profile/selectors'
import { NAME_TYPED_RECRUITER_COMPONENTS } from '#/qrcodes/card/RecruiterComponentLogo'

/** What is printed of the signed-in recruiter on a card with a QR code. */
export function useRecruiterCard() {
  const { firstName, lastName, email } = useSelector(loggedInUserSelector) ?? {}
  const profileRank = useSelector(militaryRankSelector)
  const record = useRecruiterInformation()
  const { rank, officePhone, address, city, state, zipCode } = record ?? {}
  const { VALDREN } = NAME_TYPED_RECRUITER_COMPONENTS
  return {
    firstName,
    lastName,
    email,
    rank: rank || profileRank,
    officePhone,
    address,
    city,
    state,
    zipCode,
    component: record?.component?.toUpperCase() || VALDREN,
    recruiterComponent: record?.recruiterComponent || VALDREN,
  }
}
