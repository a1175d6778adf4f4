import { LoadState } from '#/components/lists/LoadState'
import { queryLoad } from '#/core/queries/queryLoad'
import { QrCodeDetails } from '#/qrcodes/detail/QrCodeDetails'
import { useGetMySiteQRCode } from '#/qrcodes/queries'

/** The code of the recruiter's own page on the public site. */
export function MySite() {
  const query = useGetMySiteQRCode()
  const load = queryLoad(query)
  if (load.state === 'failed') return <LoadState load={load} what="QR code" />
  return <QrCodeDetails data={query.data} isLoading={load.state === 'loading'} />
}
