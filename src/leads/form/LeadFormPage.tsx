import { useSelector } from 'react-redux'
import { LightPalette } from '#/design/palettes'
import {
  BilletCodeWarning,
  ShowMissingRankWarningBanner,
  StudentRecruiterWarning,
} from '#/leads/banners'
import { LeadForm } from '#/leads/form/LeadForm'
import { PellmarkQrCodeCard } from '#/leads/links/PellmarkQrCodeCard'
import { CaptureArea } from '#/leads/offline/CaptureArea'
import { selectMayCreateLeads } from '#/leads/selectors'

/** "Fill & Submit Form": a lead that is sent at once. */
export function LeadFormPage() {
  const mayCreate = useSelector(selectMayCreateLeads)
  return (
    <>
      <BilletCodeWarning />
      <ShowMissingRankWarningBanner />
      <StudentRecruiterWarning />
      <CaptureArea allowOnReconnect>
        {mayCreate ? <LeadForm /> : <PellmarkQrCodeCard />}
      </CaptureArea>
    </>
  )
}

LeadFormPage.navigationOptions = {
  title: 'Lead Form',
  palette: LightPalette,
}
