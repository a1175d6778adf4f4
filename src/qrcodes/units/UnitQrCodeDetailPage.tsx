/*
 * Shows one unit code with its card, description and counts of views and submits, all from the
 * record in the route's parameters; nothing is fetched here. The card's address carries the code's
 * sort percent-encoded, so that 'a/b' becomes 'a%2Fb' and cannot break the query string.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { ThickDivider } from '#/components/lists/Divider'
import { config } from '#/core/config/config'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'
import { QRCodeCard } from '#/qrcodes/detail/QRCodeCard'
import {
  EditQrCodeButton,
  QrDetailsContainer,
  QrDetailsSections,
} from '#/qrcodes/detail/QrDetailsContainer'
import { QrDescription, QrMetrics } from '#/qrcodes/detail/sections'

export function UnitQrCodeDetailPage({ route, navigation }: ScreenProps<'UnitQrCodeDetailPage'>) {
  const dispatch = useDispatch()
  const { data } = route.params
  useEffect(() => {
    // The header's button is set from an effect because it needs the record. With data among the
    // dependencies, new parameters replace the button, so that editing does not start from the old
    // record.
    const edit = () => dispatch(navigate(NAV_ROUTES.EDIT_UNIT_QR_CODE_PAGE, { data }))
    navigation.setOptions({ headerRight: () => <EditQrCodeButton onPress={edit} /> })
  }, [navigation, dispatch, data])
  return (
    <QrDetailsContainer>
      <QRCodeCard
        title={data.name}
        url={`${config.urls.siteUrl}/referral?qrSort=${encodeURIComponent(data.sort)}`}
        recruiterComponent={data.component}
      />
      <ThickDivider height={1} />
      <QrDetailsSections>
        <QrDescription title="Unit Description" description={data.description} />
        <QrMetrics views={data.views} submits={data.submits} />
      </QrDetailsSections>
    </QrDetailsContainer>
  )
}

UnitQrCodeDetailPage.navigationOptions = { title: 'QR Code Details', palette: LightPalette }
