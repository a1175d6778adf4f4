import { LoadState } from '#/components/lists/LoadState'
import { queryLoad } from '#/core/queries/queryLoad'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { QrCodeDetails } from '#/qrcodes/detail/QrCodeDetails'
import { useGetMySiteQRCode } from '#/qrcodes/queries'

/** The code of the recruiter's own page on the public site. */
export function MySite() {
  const query = useGetMySiteQRCode()
  const load = queryLoad(query)
  if (load.state === 'failed')
    return (
      <ThemeProvider palette={LightPalette}>
        <LoadState load={load} what="QR code" />
      </ThemeProvider>
    )
  return <QrCodeDetails data={query.data} isLoading={load.state === 'loading'} />
}
