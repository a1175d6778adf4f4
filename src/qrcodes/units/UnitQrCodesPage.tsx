import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryListWithLoader } from '#/components/lists/PrimaryListWithLoader'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { NoQrCodes, QrCodesListContainer, QrCodesListHeader } from '#/qrcodes/list/listParts'
import { QrCodesSearchForm } from '#/qrcodes/list/QrCodesSearchForm'
import { QrCodeListItem } from '#/qrcodes/units/QrCodeListItem'
import { useGetUnitQrCodes } from '#/qrcodes/units/queries'

export function UnitQrCodesPage() {
  const dispatch = useDispatch()
  const { data: codes = [], isFetching, refetch } = useGetUnitQrCodes()
  const [text, setText] = useState('')
  const wanted = text.toUpperCase()
  return (
    <ThemeProvider palette={LightPalette}>
      <QrCodesListContainer>
        <PrimaryListWithLoader
          data={wanted ? codes.filter(({ name }) => name?.toUpperCase().includes(wanted)) : codes}
          isLoading={isFetching}
          onUserRequestedReload={refetch}
          keyExtractor={({ sort }) => sort}
          renderItem={({ item }) => (
            <QrCodeListItem
              data={item}
              onPress={() =>
                dispatch(navigate(NAV_ROUTES.UNIT_QR_CODE_DETAIL_PAGE, { data: item }))
              }
            />
          )}
          ItemSeparatorComponent={ListItemDivider}
          ListEmptyComponent={NoQrCodes}
          contentContainerStyle={{ flexGrow: 1 }}
          ListHeaderComponent={
            <QrCodesListHeader>
              <QrCodesSearchForm onSearch={setText} />
            </QrCodesListHeader>
          }
        />
        <SubmitButton onPress={() => dispatch(navigate(NAV_ROUTES.GENERATE_UNIT_QR_CODE_PAGE))}>
          ADD NEW UNIT
        </SubmitButton>
      </QrCodesListContainer>
    </ThemeProvider>
  )
}

UnitQrCodesPage.navigationOptions = { title: 'Unit QR Codes' }
