/*
 * Shows the start page for sending an application, with one row for each entry of a constant
 * table. Pressing a row dispatches a navigation to the route of its entry, and the button at the
 * end leads to the log of leads in the same way. The page keeps no state of its own: it reads the
 * user's id and rank from the store and asks for the recruiter's data when there is an id. The
 * warnings above the list decide for themselves whether they show.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { ThickDivider } from '#/components/lists/Divider'
import { ListItem } from '#/components/lists/ListItem'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { BarcodeQr } from '#/design/icons/BarcodeQr'
import { BarcodeQrCustom } from '#/design/icons/BarcodeQrCustom'
import { FileUser } from '#/design/icons/FileUser'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import {
  BilletCodeWarning,
  ShowMissingRankWarningBanner,
  StudentRecruiterWarning,
} from '#/leads/banners'
import { OfflineModeBanner } from '#/leads/offline/OfflineModeBanner'
import { useEventTypes } from '#/leads/useEventTypes'
import { userActions } from '#/profile/requests'
import { loggedInUserIdSelector, militaryRankSelector } from '#/profile/selectors'

/**
 * Adding a way takes only a new entry here. The route doubles as the React key of the row, so two
 * entries must not share one. The icon elements are created once, when the module loads, and
 * reused by each render.
 */
const WAYS = [
  {
    title: 'Generic Application Link',
    detail: 'Send to your bucket without details',
    icon: <BarcodeQr tone="contrast" />,
    route: NAV_ROUTES.SEND_GENERIC_APPLICATION_PAGE,
  },
  {
    title: 'Custom Application Link',
    detail: 'Add event details to your link',
    icon: <BarcodeQrCustom tone="contrast" />,
    route: NAV_ROUTES.SEND_CUSTOM_APPLICATION,
  },
  {
    title: 'Fill & Submit Form',
    detail: 'Submit form for recruit',
    icon: <FileUser tone="contrast" />,
    route: NAV_ROUTES.SEND_LEAD_FORM_PAGE,
  },
] as const

/** The ways to get an application to a prospect. */
export function SendLeadLandingPage() {
  const dispatch = useDispatch()
  const id = useSelector(loggedInUserIdSelector)
  useEventTypes()
  // Without a user id there is nobody to ask about, so null goes in instead of a request. The rank
  // comes from the same selector that ShowMissingRankWarningBanner reads, so a rank that arrives
  // in the store reaches both.
  useLoad(
    useSelector(militaryRankSelector),
    id ? request(userActions.FETCH_RECRUITER_EXPERIENCE_DATA, { id }) : null,
    { refresh: 'onOpen' },
  )

  // The three warnings stand outside the ScrollView and stay in view while the rows scroll; the
  // offline banner is inside and scrolls away with them.
  return (
    <>
      <BilletCodeWarning />
      <StudentRecruiterWarning />
      <ShowMissingRankWarningBanner />
      <ScrollView style={styles.page}>
        <OfflineModeBanner />
        <View style={styles.title}>
          <Heading>Send Application</Heading>
          <Text>All completed applications will be sent to Tallux-TF.</Text>
        </View>
        {WAYS.map(({ title, detail, icon, route }) => (
          <View key={route} style={styles.way}>
            <ListItem
              primary={{ title, detail, detailLines: 0 }}
              icon={icon}
              onPress={() => dispatch(navigate(route))}
            />
          </View>
        ))}
        <ThickDivider />
        <View style={styles.leads}>
          <Button onPress={() => dispatch(navigate(NAV_ROUTES.REFERRAL_LOG_PAGE))}>My Leads</Button>
        </View>
      </ScrollView>
    </>
  )
}

SendLeadLandingPage.navigationOptions = {
  title: 'Send Leads',
  palette: LightPalette,
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  title: { margin: Spacing.m, gap: Spacing.xs },
  way: { borderTopWidth: 1, borderTopColor: LightPalette.background.level2 },
  leads: { margin: Spacing.l },
})
