/*
 * Lists the unit codes with a search field and a button to add one. The query's result is filtered
 * on each render by the text typed, and a tapped row hands its whole record to the detail page.
 */
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { queryLoad } from '#/core/queries/queryLoad'
import { searchFor } from '#/core/utils/textSearch'
import { QrCodesList } from '#/qrcodes/list/QrCodesList'
import { QrCodeListItem } from '#/qrcodes/units/QrCodeListItem'
import { useGetUnitQrCodes } from '#/qrcodes/units/queries'

export function UnitQrCodesPage() {
  const dispatch = useDispatch()
  const query = useGetUnitQrCodes()
  const [text, setText] = useState('')
  // Only names are matched, not descriptions. Before the first answer the list of codes is empty,
  // and the load state passed beside it tells that apart from a search without matches.
  const matches = searchFor(text)
  return (
    <QrCodesList
      codes={(query.data ?? []).filter(({ name }) => matches(name))}
      load={queryLoad(query)}
      renderRow={(data) => (
        <QrCodeListItem
          data={data}
          onPress={() => dispatch(navigate(NAV_ROUTES.UNIT_QR_CODE_DETAIL_PAGE, { data }))}
        />
      )}
      onSearch={setText}
      addLabel="ADD NEW UNIT"
      onAdd={() => dispatch(navigate(NAV_ROUTES.GENERATE_UNIT_QR_CODE_PAGE))}
    />
  )
}

UnitQrCodesPage.navigationOptions = { title: 'Unit QR Codes' }
