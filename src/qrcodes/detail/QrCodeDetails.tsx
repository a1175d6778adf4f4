/*
 * Lays out the full details of one code: the card to scan, then event date, type, description,
 * counts, contact person and drop-offs, with a button for a new drop-off at the bottom. The code
 * itself comes in as a prop, while the user, event types and drop-offs are read through hooks.
 * Sections with optional data are left out when it is absent. Adding a drop-off runs in two steps:
 * the code is verified first, and the form opens with the result.
 */
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { LoadingView } from '#/components/base/LoadingView'
import { SubmitButton } from '#/components/base/SubmitButton'
import { ThickDivider } from '#/components/lists/Divider'
import { LoadingListItem } from '#/components/lists/LoadingListItem'
import { useInFront } from '#/components/navigation/useInFront'
import { config } from '#/core/config/config'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { queryLoad } from '#/core/queries/queryLoad'
import { noLoadingOverlay } from '#/core/requests/request'
import { FEATURES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { CalendarThin } from '#/design/icons/CalendarThin'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { mapEventTypeValueToLabel } from '#/leads/options'
import { useEventTypes } from '#/leads/useEventTypes'
import type { User } from '#/profile/records'
import { loggedInUserSelector, recruiterCodeSelector } from '#/profile/selectors'
import type { Contact } from '#/qrcodes/card/CustomQrViewShot'
import { QRCodeCard } from '#/qrcodes/detail/QRCodeCard'
import { QrContentItem } from '#/qrcodes/detail/QrContentItem'
import { QrDetailsContainer, QrDetailsSections } from '#/qrcodes/detail/QrDetailsContainer'
import { QrDropOffLocations } from '#/qrcodes/detail/QrDropOffLocations'
import { QrContactInfo, QrDescription, QrEventDate, QrMetrics } from '#/qrcodes/detail/sections'
import { useGetQrDropOffs } from '#/qrcodes/dropOffs/queries'
import { useVerifyQrCode } from '#/qrcodes/dropOffs/useVerifyQrCode'
import type { QrCode } from '#/qrcodes/records'

/**
 * Data may be undefined, for instance while loading, so the code below has to render without it.
 */
type QrCodeDetailsProps = { data: QrCode | undefined; isLoading?: boolean }

/** Everything about one of the recruiter's codes. */
export function QrCodeDetails({ data, isLoading = false }: QrCodeDetailsProps) {
  const user = useSelector(loggedInUserSelector)
  // Without a recruiter code the button for a new drop-off is not shown, even when the feature is
  // on.
  const recruiterCode = useSelector(recruiterCodeSelector)
  const eventTypes = useEventTypes(noLoadingOverlay)
  // Gates both the list of drop-offs and the button that adds one.
  const hasDropOffs = useFeatureEnabled(FEATURES.ENABLE_QR_DROP_OFF)
  // Hooks must run on each render, so this is called whether or not the feature is on. The toggle
  // decides just what is drawn.
  const dropOffs = useGetQrDropOffs(data?.sort)
  // Its pending state puts the loading view on the page until the verification settles.
  const verify = useVerifyQrCode()
  const { openInFront } = useInFront()

  // The function reads sort, which is declared further down. That works because it runs on a
  // press, after the render has finished; calling it during render above that declaration would
  // throw.
  const startDropOff = () =>
    verify.mutate(sort, {
      // The form receives the answer of the verification and not the data prop, because it also
      // needs the status, whose warning it shows before saving. If the verification fails, this
      // callback does not run and the form stays closed.
      onSuccess: (verified) =>
        openInFront(navigate(NAV_ROUTES.QR_DROP_OFF_FORM_PAGE, { data: verified })),
    })

  // The empty object keeps missing data from throwing here. The default for sort keeps the word
  // "undefined" out of the link, and the button is disabled without data, so the default is not
  // sent for verification.
  const { sort = '', name, start, end, secondarySource, description } = data ?? {}
  const { pocName, pocEmail, pocPhone } = data ?? {}
  // The light palette is fixed because the code is drawn in a dark colour. In the link, sort is
  // encoded to stay one path segment: 'a/b' becomes 'a%2Fb'. The event date needs both start and
  // end, whereas a single contact detail is enough for the contact section. The drop-offs count as
  // fetching while the code itself is still loading.
  return (
    <ThemeProvider palette={LightPalette}>
      <View style={styles.page}>
        <QrDetailsContainer>
          <QRCodeCard
            title={name}
            url={`${config.urls.siteUrl}/lead/recruiter/${encodeURIComponent(sort)}`}
            recruiterComponent={user?.recruiterComponent ?? undefined}
            contact={user ? contactOf(user) : undefined}
            isLoading={isLoading}
          />
          <ThickDivider height={1} />
          <QrDetailsSections>
            {start && end ? (
              <QrEventDate
                startDateTime={start}
                endDateTime={end}
                label={data?.nationalEventId ? 'National Event Date' : 'Event Date'}
              />
            ) : null}
            {isLoading ? <LoadingListItem /> : null}
            {secondarySource ? (
              <QrContentItem title="Event Type" Icon={CalendarThin}>
                {mapEventTypeValueToLabel(secondarySource, eventTypes)}
              </QrContentItem>
            ) : null}
            <QrDescription
              title="Event Description"
              description={description}
              isLoading={isLoading}
            />
            <QrMetrics views={data?.views} submits={data?.submits} isLoading={isLoading} />
            {pocName || pocEmail || pocPhone ? (
              <QrContactInfo
                contactName={pocName}
                contactEmail={pocEmail}
                contactPhone={pocPhone}
              />
            ) : null}
            {hasDropOffs ? (
              <QrDropOffLocations
                qrDropOffs={dropOffs.data}
                load={queryLoad({ ...dropOffs, isFetching: isLoading || dropOffs.isFetching })}
              />
            ) : null}
          </QrDetailsSections>
        </QrDetailsContainer>
        {hasDropOffs && recruiterCode ? (
          <SubmitButton disabled={!data} onPress={startDropOff}>
            ADD NEW QR CODE DROP OFF
          </SubmitButton>
        ) : null}
        {verify.isPending ? <LoadingView accessibilityLabel="validating-qr-code" /> : null}
      </View>
    </ThemeProvider>
  )
}

/** Printed on the saved picture. */
const contactOf = (user: User): Contact => ({
  rank: user.rank,
  firstName: user.firstName,
  lastName: user.lastName,
  email: user.email,
  officePhone: user.officePhone,
  address: user.address,
  city: user.city,
  state: user.state,
  zipCode: user.zipCode,
})

const styles = StyleSheet.create({
  // Also colours the ground behind the button, which is translucent while it is disabled.
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
})
