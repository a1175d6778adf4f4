/*
 * Turns the user's profile in the store into warnings, each of which renders nothing when it
 * doesn't apply. The billet code and rank warnings share one check that leaves students out, so a
 * student sees just the account notice. A missing rank is looked up in a second source before the
 * user is warned.
 */
import { useSelector } from 'react-redux'
import { Banner } from '#/components/dialogs/Banner'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { useRecruiterInformation } from '#/leads/recruiterRecord'
import {
  isRecruiterSelector,
  isStudentRecruiterSelector,
  militaryRankSelector,
  recruiterCodeSelector,
} from '#/profile/selectors'

function WarningBanner({ children }: { children: string }) {
  return (
    <ThemeProvider palette={LightPalette}>
      <Banner headerText={children} backgroundColor="warning" textColor="utility" />
    </ThemeProvider>
  )
}

/** Students recruit for somebody else, and need neither a billet code nor a rank. */
const useIsFullRecruiter = () => {
  // Read into a constant first: behind the && the hook would be skipped for users who aren't
  // recruiters, and React needs the same hooks in each render.
  const isStudent = useSelector(isStudentRecruiterSelector)
  return useSelector(isRecruiterSelector) && !isStudent
}

export function BilletCodeWarning({
  text = 'Set billet code in profile to send to your bucket.',
}: {
  text?: string
}) {
  const hasCode = Boolean(useSelector(recruiterCodeSelector))
  return useIsFullRecruiter() && !hasCode ? <WarningBanner>{text}</WarningBanner> : null
}

export function StudentRecruiterWarning() {
  const isStudent = useSelector(isStudentRecruiterSelector)
  return isStudent ? <WarningBanner>Student Recruiter Account</WarningBanner> : null
}

export function ShowMissingRankWarningBanner() {
  const rank = useSelector(militaryRankSelector)
  const isMissing = useIsFullRecruiter() && !rank
  return isMissing ? <MissingRecordedRank /> : null
}

/**
 * A component of its own, so that the recruiter's record is read only when the profile has no
 * rank. Until a record with a rank is there, the warning shows.
 */
function MissingRecordedRank() {
  const record = useRecruiterInformation()
  return record?.rank ? null : (
    <WarningBanner>Add rank to your profile for your credentials to appear properly.</WarningBanner>
  )
}
