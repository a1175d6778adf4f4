import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import {
  BilletCodeWarning,
  ShowMissingRankWarningBanner,
  StudentRecruiterWarning,
} from '#/leads/banners'
import { referralActions } from '#/leads/requests'
import { QrForm, QrFormHeading } from '#/qrcodes/forms/QrForm'
import { isComplete, RecruiterQrFields, toBody } from '#/qrcodes/forms/recruiterQrFields'
import { replaceForm } from '#/qrcodes/forms/replaceForm'
import { useCreateQRCode } from '#/qrcodes/queries'

export function GenerateRecruiterQrPage(screen: ScreenProps<'GenerateRecruiterQrCode'>) {
  const dispatch = useDispatch()
  const { mutate, isPending } = useCreateQRCode()
  useEffect(() => {
    dispatch(request(referralActions.GET_SECONDARY_SOURCES))
  }, [dispatch])
  return (
    <QrForm
      submitLabel="GENERATE QR CODE"
      loadingLabel="generating-qr-code"
      isLoading={isPending}
      isComplete={isComplete}
      onSubmit={(values) =>
        mutate(toBody(values), {
          onSuccess: (data) =>
            replaceForm(screen, NAV_ROUTES.RECRUITING_QR_CODE_DETAIL_PAGE, { data }),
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
