import { EmptyResults } from '#/components/lists/EmptyResults'
import { Alert } from '#/design/icons/Alert'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { QrCodeDetails } from '#/qrcodes/detail/QrCodeDetails'
import { QrCodesListContainer } from '#/qrcodes/list/QrCodesList'
import { useGetMySiteQRCode } from '#/qrcodes/queries'

/** The code of the recruiter's own page on the public site. */
export function MySite() {
  const { data, isLoading, isLoadingError } = useGetMySiteQRCode()
  // A failed refetch leaves the code on the screen, where somebody may be scanning it.
  if (!isLoadingError) return <QrCodeDetails data={data} isLoading={isLoading} />
  return (
    <ThemeProvider palette={LightPalette}>
      <QrCodesListContainer>
        <EmptyResults
          icon={<Alert size={140} />}
          header="No QR Code Found"
          subHeader="There was an error loading your QR Code. Please try again later."
        />
      </QrCodesListContainer>
    </ThemeProvider>
  )
}
