import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryListWithLoader } from '#/components/lists/PrimaryListWithLoader'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { recruiterCodeSelector } from '#/profile/selectors'
import { getFilteredQrCodes, type QuickFilter } from '#/qrcodes/filters'
import { NoQrCodes, QrCodesListContainer, QrCodesListHeader } from '#/qrcodes/list/listParts'
import { QRCodeListItem } from '#/qrcodes/list/QRCodeListItem'
import { QrCodesSearchForm } from '#/qrcodes/list/QrCodesSearchForm'
import { QuickFilters } from '#/qrcodes/list/QuickFilters'
import { useGetRecruiterQRCodes } from '#/qrcodes/queries'

type MyQRCodesProps = { route: { params?: { selectedFilters?: readonly QuickFilter[] } } }

export function MyQRCodes({ route }: MyQRCodesProps) {
  const dispatch = useDispatch()
  const recruiterCode = useSelector(recruiterCodeSelector)
  const { data: codes = [], isFetching, refetch } = useGetRecruiterQRCodes()
  const [text, setText] = useState('')
  const [quickFilters, setQuickFilters] = useState(route.params?.selectedFilters ?? [])
  return (
    <ThemeProvider palette={LightPalette}>
      <QrCodesListContainer>
        <PrimaryListWithLoader
          data={getFilteredQrCodes({ text, quickFilters }, codes)}
          isLoading={isFetching}
          onUserRequestedReload={refetch}
          keyExtractor={({ sort }) => sort}
          renderItem={({ item }) => (
            <QRCodeListItem
              data={item}
              onPress={() =>
                dispatch(navigate(NAV_ROUTES.RECRUITING_QR_CODE_DETAIL_PAGE, { data: item }))
              }
            />
          )}
          ItemSeparatorComponent={ListItemDivider}
          ListEmptyComponent={NoQrCodes}
          contentContainerStyle={{ flexGrow: 1 }}
          ListHeaderComponent={
            <QrCodesListHeader>
              <QrCodesSearchForm onSearch={setText} />
              <QuickFilters selectedFilters={quickFilters} onSetFilters={setQuickFilters} />
            </QrCodesListHeader>
          }
        />
        {recruiterCode ? (
          <SubmitButton onPress={() => dispatch(navigate(NAV_ROUTES.GENERATE_RECRUITER_QR_PAGE))}>
            GENERATE NEW QR CODE
          </SubmitButton>
        ) : null}
      </QrCodesListContainer>
    </ThemeProvider>
  )
}
