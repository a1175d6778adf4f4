import { useInFront } from '#/components/navigation/useInFront'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { useUpdateUnitQrCode } from '#/qrcodes/units/queries'
import { UnitQrCodeForm } from '#/qrcodes/units/UnitQrCodeForm'

export function EditUnitQrCodePage({ route }: ScreenProps<'EditUnitQrCodePage'>) {
  const { mutate, isPending } = useUpdateUnitQrCode()
  const { openInFront } = useInFront()
  const { sort, name, component, description, ...contact } = route.params.data
  const { contactName, contactPhoneNumber, contactEmail } = contact
  const initial = {
    name,
    component,
    description,
    contactName,
    contactPhoneNumber,
    contactEmail,
  }
  return (
    <UnitQrCodeForm
      initialValues={initial}
      isLoading={isPending}
      onSubmit={(values, onSaved) =>
        mutate(
          { sort, initial, values },
          {
            onSuccess: (data) => {
              onSaved()
              openInFront(navigate(NAV_ROUTES.UNIT_QR_CODE_DETAIL_PAGE, { data }))
            },
          },
        )
      }
    />
  )
}

EditUnitQrCodePage.navigationOptions = { title: 'Edit Unit' }
