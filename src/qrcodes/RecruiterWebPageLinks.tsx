/*
 * Offers three buttons for the signed-in recruiter's public web page: open it in the browser,
 * share its link, or go to a screen with its QR code. One feature switch selects both the form of
 * the address and the screen that the QR button opens. Preview and sharing use the address built
 * here, whereas the QR button passes only navigation parameters.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { config } from '#/core/config/config'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES, RECRUITER_QR_CODES_TAB_ROUTES } from '#/core/navigation/routes'
import { FEATURES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import type { IconComponent } from '#/design/icons/icon'
import { QrCode } from '#/design/icons/QrCode'
import { Show } from '#/design/icons/Show'
import { UtilityExternalLink } from '#/design/icons/UtilityExternalLink'
import { IconSizes, Spacing } from '#/design/tokens'
import { loggedInUserIdSelector } from '#/profile/selectors'
import { useShareQrCode } from '#/qrcodes/useShareQrCode'

/** Ways to the page that the public site has for the signed-in recruiter. */
export function RecruiterWebPageLinks() {
  const dispatch = useDispatch()
  const id = useSelector(loggedInUserIdSelector)
  const hasNewQrCodes = useFeatureEnabled(FEATURES.SHOW_NEW_QR_CODES)
  // For the id 42 the path is /lead/recruiter/42 with the new QR codes and /recruiter/42 without
  // them.
  const url = `${config.urls.siteUrl}/${hasNewQrCodes ? 'lead/recruiter' : 'recruiter'}/${id}`
  // Setting initial to false keeps the nested navigator's own first screen beneath MY_SITE, so
  // that going back leads there.
  const mySite = { screen: RECRUITER_QR_CODES_TAB_ROUTES.MY_SITE, initial: false } as const
  // The hook is called during render and returns the handler, since a hook cannot be called from
  // inside onPress.
  const share = useShareQrCode(url)
  // The older QR page prefers a recruiter's other website, so isVantor is passed to make it show
  // the address from recruiterVantorWebsiteSelector instead.
  return (
    <View style={styles.row}>
      <PageLink
        label="Preview"
        Icon={Show}
        testID="PreviewRecruiterWebPage"
        onPress={() => handleOpenLinkInBrowser(url)}
      />
      <PageLink
        label="Share Link"
        Icon={UtilityExternalLink}
        testID="ShareRecruiterWebPage"
        onPress={share}
      />
      <PageLink
        label="Show QR"
        Icon={QrCode}
        testID="GoToQrCodeForWebPage"
        onPress={() =>
          dispatch(
            hasNewQrCodes
              ? navigate(NAV_ROUTES.RECRUITING_QR_CODES_PAGE, mySite)
              : navigate(NAV_ROUTES.RECRUITER_QR_PROFILE_PAGE, { isVantor: true }),
          )
        }
      />
    </View>
  )
}

type PageLinkProps = { label: string; Icon: IconComponent; testID: string; onPress: () => void }

/**
 * Icon needs its capital letter for JSX to treat it as a component. The remaining props, testID
 * and onPress, go on to Touchable.
 */
function PageLink({ label, Icon, ...rest }: PageLinkProps) {
  return (
    <Touchable {...rest} style={styles.link}>
      <Icon size={IconSizes.m} />
      <Text scale="s" weight="subheading" style={styles.label}>
        {label}
      </Text>
    </Touchable>
  )
}

/**
 * Each link has flex 1, so the three share the row's width equally whatever the length of their
 * labels.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  link: { flex: 1, alignItems: 'center', gap: Spacing.xs, paddingVertical: Spacing.m },
  label: { textTransform: 'uppercase' },
})
