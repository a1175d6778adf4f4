import { useDispatch } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { useUpdateUnitQrCode } from '#/qrcodes/units/queries'
import { UnitQrCodeForm } from '#/qrcodes/units/UnitQrCodeForm'

export function EditUnitQrCodePage({ route }: ScreenProps<'EditUnitQrCodePage'>) {
  const dispatch = useDispatch()
  const { mutate, isPending } = useUpdateUnitQrCode()
  const { sort, name, component, description, ...contact } = route.params.data
  const { contactName, contactPhoneNumber, contactEmail } = contact
  return (
    <UnitQrCodeForm
      initialValues={{
        name,
        component,
        description,
        contactName,
        contactPhoneNumber,
        contactEmail,
      }}
      isLoading={isPending}
      onSubmit={(qrData) =>
        mutate(
          { qrSort: sort, qrData },
          {
            onSuccess: (data) => dispatch(navigate(NAV_ROUTES.UNIT_QR_CODE_DETAIL_PAGE, { data })),
          },
        )
      }
    />
  )
}

EditUnitQrCodePage.navigationOptions = { title: 'Edit Unit' }
