import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenNavigation } from '#/core/navigation/screen'
import { queryLoad } from '#/core/queries/queryLoad'
import { useNow } from '#/core/useNow'
import { recruiterCodeSelector } from '#/profile/selectors'
import { getFilteredQrCodes, type QuickFilter } from '#/qrcodes/filters'
import { QRCodeListItem } from '#/qrcodes/list/QRCodeListItem'
import { QrCodesList } from '#/qrcodes/list/QrCodesList'
import { QuickFilters } from '#/qrcodes/list/QuickFilters'
import { useGetRecruiterQRCodes } from '#/qrcodes/queries'

type MyQRCodesProps = {
  route: { params?: { selectedFilters?: readonly QuickFilter[] } }
  navigation: ScreenNavigation
}

export function MyQRCodes({ route, navigation }: MyQRCodesProps) {
  const dispatch = useDispatch()
  const canAdd = Boolean(useSelector(recruiterCodeSelector))
  const query = useGetRecruiterQRCodes()
  const [text, setText] = useState('')
  const now = useNow()
  const quickFilters = route.params?.selectedFilters ?? []
  const add = () => dispatch(navigate(NAV_ROUTES.GENERATE_RECRUITER_QR_PAGE))
  return (
    <QrCodesList
      codes={getFilteredQrCodes({ text, quickFilters }, query.data ?? [], now)}
      load={queryLoad(query)}
      renderRow={(data) => (
        <QRCodeListItem
          data={data}
          onPress={() => dispatch(navigate(NAV_ROUTES.RECRUITING_QR_CODE_DETAIL_PAGE, { data }))}
        />
      )}
      onSearch={setText}
      filters={
        <QuickFilters
          selectedFilters={quickFilters}
          onSetFilters={(selectedFilters) => navigation.setParams({ selectedFilters })}
        />
      }
      addLabel="GENERATE NEW QR CODE"
      onAdd={canAdd ? add : undefined}
    />
  )
}
