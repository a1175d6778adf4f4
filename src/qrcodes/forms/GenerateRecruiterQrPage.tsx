import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import {
  BilletCodeWarning,
  ShowMissingRankWarningBanner,
  StudentRecruiterWarning,
} from '#/leads/banners'
import { QrForm, QrFormHeading } from '#/qrcodes/forms/QrForm'
import { isComplete, RecruiterQrFields, toBody } from '#/qrcodes/forms/recruiterQrFields'
import { replaceForm } from '#/qrcodes/forms/replaceForm'
import { useCreateQRCode } from '#/qrcodes/queries'

export function GenerateRecruiterQrPage(screen: ScreenProps<'GenerateRecruiterQrCode'>) {
  const { mutate, isPending } = useCreateQRCode()
  return (
    <QrForm
      submitLabel="GENERATE QR CODE"
      loadingLabel="generating-qr-code"
      isLoading={isPending}
      isComplete={isComplete}
      onSubmit={(values, onSaved) =>
        mutate(toBody(values), {
          onSuccess: (data) => {
            onSaved()
            replaceForm(screen, NAV_ROUTES.RECRUITING_QR_CODE_DETAIL_PAGE, { data })
          },
        })
      }
    >
      <BilletCodeWarning />
      <StudentRecruiterWarning />
      <ShowMissingRankWarningBanner />
      <QrFormHeading title="Enter QR Code Name">
        Event type and notes will be sent to Tallux-TF as “Secondary Source.”
      </QrFormHeading>
      <RecruiterQrFields />
    </QrForm>
  )
}

GenerateRecruiterQrPage.navigationOptions = { title: 'Generate QR Code Form' }
