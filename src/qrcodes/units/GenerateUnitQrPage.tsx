/*
 * Starts the creation form with the logged-in user as the contact and sends its values to the
 * create mutation. While that is pending the form shows as loading; once it succeeds, the detail
 * page takes the form's place.
 */
import { useSelector } from 'react-redux'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { loggedInUserSelector } from '#/profile/selectors'
import { replaceForm } from '#/qrcodes/forms/replaceForm'
import { useCreateUnitQrCode } from '#/qrcodes/units/queries'
import { UnitQrCodeForm } from '#/qrcodes/units/UnitQrCodeForm'

export function GenerateUnitQrPage(screen: ScreenProps<'GenerateUnitQrCodePage'>) {
  const {
    firstName = '',
    lastName = '',
    email,
    phoneNumber,
  } = useSelector(loggedInUserSelector) ?? {}
  const { mutate, isPending } = useCreateUnitQrCode()
  return (
    <UnitQrCodeForm
      initialValues={{
        contactName: `${firstName} ${lastName}`,
        contactEmail: email,
        contactPhoneNumber: phoneNumber ?? undefined,
      }}
      isLoading={isPending}
      onSubmit={(values, onSaved) =>
        mutate(values, {
          // Only a success runs this: the form first hears that its values are saved, then leaves.
          // The detail page gets the record the backend returned, not the values typed.
          onSuccess: (data) => {
            onSaved()
            replaceForm(screen, NAV_ROUTES.UNIT_QR_CODE_DETAIL_PAGE, { data })
          },
        })
      }
    />
  )
}

GenerateUnitQrPage.navigationOptions = { title: 'Add New Unit' }
