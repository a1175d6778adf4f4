import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { queryLoad } from '#/core/queries/queryLoad'
import { Alert } from '#/design/icons/Alert'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { QrCodeDetails } from '#/qrcodes/detail/QrCodeDetails'
import { useGetMySiteQRCode } from '#/qrcodes/queries'

/** The code of the recruiter's own page on the public site. */
export function MySite() {
  const query = useGetMySiteQRCode()
  const load = queryLoad(query)
  if (load.state === 'failed' || load.state === 'empty')
    return (
      <ThemeProvider palette={LightPalette}>
        <LoadState load={load} what="QR code" empty={<NoQrCode />} />
      </ThemeProvider>
    )
  return <QrCodeDetails data={query.data ?? undefined} isLoading={load.state === 'loading'} />
}

const NoQrCode = () => <EmptyResults icon={<Alert size={140} />} header="No QR Code Found" />
