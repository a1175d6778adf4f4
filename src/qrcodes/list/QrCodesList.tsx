import type { ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import { SubmitButton } from '#/components/base/SubmitButton'
import { styled } from '#/components/base/styled'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadFailed } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryListWithLoader } from '#/components/lists/PrimaryListWithLoader'
import type { Load } from '#/core/requests/useLoad'
import { FindEvents } from '#/design/icons/FindEvents'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { QrCodesSearchForm } from '#/qrcodes/list/QrCodesSearchForm'

type QrCodesListProps<Code> = {
  /** What the search leaves of the loaded codes. */
  codes: readonly Code[]
  load: Load
  renderRow: (code: Code) => ReactElement
  onSearch: (text: string) => void
  /** Below the search. */
  filters?: ReactNode
  addLabel: string
  /** Without it nothing can be added. */
  onAdd?: () => void
}

/** The page of a list of codes, with a search by name. */
export const QrCodesList = <Code extends { sort: string }>({
  codes,
  load,
  renderRow,
  onSearch,
  filters,
  addLabel,
  onAdd,
}: QrCodesListProps<Code>) => (
  <ThemeProvider palette={LightPalette}>
    <QrCodesListContainer>
      <PrimaryListWithLoader
        data={codes}
        isLoading={load.isLoading}
        onUserRequestedReload={load.reload}
        keyExtractor={({ sort }) => sort}
        renderItem={({ item }) => renderRow(item)}
        ItemSeparatorComponent={ListItemDivider}
        ListEmptyComponent={
          load.state === 'failed' ? <LoadFailed what="QR codes" onRetry={load.reload} /> : NoQrCodes
        }
        contentContainerStyle={{ flexGrow: 1 }}
        ListHeaderComponent={
          <QrCodesListHeader>
            <QrCodesSearchForm onSearch={onSearch} />
            {filters}
          </QrCodesListHeader>
        }
      />
      {onAdd ? <SubmitButton onPress={onAdd}>{addLabel}</SubmitButton> : null}
    </QrCodesListContainer>
  </ThemeProvider>
)

const NoQrCodes = () => (
  <EmptyResults
    icon={<FindEvents size={140} />}
    header="No Results"
    subHeader="No results were found matching your search criteria."
  />
)

const QrCodesListContainer = styled(View, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level0,
}))

const QrCodesListHeader = styled(View, (palette) => ({
  borderBottomWidth: 1,
  borderBottomColor: palette.background.level1,
}))
