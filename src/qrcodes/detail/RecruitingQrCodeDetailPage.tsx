import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { QrCodeDetails } from '#/qrcodes/detail/QrCodeDetails'
import { EditQrCodeButton } from '#/qrcodes/detail/QrDetailsContainer'
import { QR_TYPES } from '#/qrcodes/records'

export function RecruitingQrCodeDetailPage({
  route,
  navigation,
}: ScreenProps<'RecruitingQrCodeDetailPage'>) {
  const dispatch = useDispatch()
  const { data } = route.params
  useEffect(() => {
    const edit = () => dispatch(navigate(NAV_ROUTES.EDIT_RECRUITER_QR_CODE_PAGE, { data }))
    // Only codes made in the app can be edited. For others the button is removed: a notification opens
    // its event on the same screen, which may have shown an editable code.
    const canEdit = data.qrType === QR_TYPES.VNA
    navigation.setOptions({
      headerRight: canEdit ? () => <EditQrCodeButton onPress={edit} /> : undefined,
    })
  }, [navigation, dispatch, data])
  return <QrCodeDetails data={data} />
}

RecruitingQrCodeDetailPage.navigationOptions = { title: 'QR Code Details' }
