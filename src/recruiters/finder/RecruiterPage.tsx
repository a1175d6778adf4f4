/*
 * Shows the details of one recruiter, with a heading above and rows for contacting them below. The
 * data comes entirely from the route's parameters, as the row in the finder passed them, and
 * nothing is fetched here. Each part appears only if its data is present, so a sparse record gives
 * a shorter page instead of blank lines. Phone and email open their apps directly, while the map
 * and the website go through the helper for browser links, which also gets a function for logging.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Padding } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { RemoteImage } from '#/components/media/RemoteImage'
import { transparentHeaderNavigationOptions } from '#/components/navigation/options'
import type { AnalyticsEvent } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { directionsUrl } from '#/core/config/config'
import { queryStringURL } from '#/core/http/url'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { openUrl } from '#/core/links/openers'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { IconComponent } from '#/design/icons/icon'
import { Mail } from '#/design/icons/Mail'
import { Phone } from '#/design/icons/Phone'
import { UtilityExternalLink } from '#/design/icons/UtilityExternalLink'
import { UtilityLocation } from '#/design/icons/UtilityLocation'
import { Valdren } from '#/design/icons/Valdren'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { ThemeProvider } from '#/design/theme'
import { FontSizes, Shadows, Spacing } from '#/design/tokens'
import { recruiterProfileUrl } from '#/leads/urls'
import { TYPES_OF_VD_RANKS } from '#/profile/ranks'
import { dialable } from '#/recruiters/finder/dialable'
import { overseasCategoryOf, type Recruiter, typeNameOf } from '#/recruiters/finder/records'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['RECRUITER_PAGE']>

/** A recruiter of the finder, and the ways to reach them. */
export function RecruiterPage({ route }: PageProps) {
  // The parameters may be missing altogether; then the page is just its background. `image` and
  // `recruiterId` are what the row knew at the moment of the press and do not change if its lookup
  // ends later.
  const { recruiter, image, recruiterId } = route.params ?? {}
  return (
    <View style={styles.page}>
      {recruiter && (
        <>
          <RecruiterPageDetailHeading recruiter={recruiter} image={image} />
          <ThemeProvider palette={LightPalette}>
            <ScrollView contentContainerStyle={Padding.bottom.l}>
              <ContactInfo recruiter={recruiter} recruiterId={recruiterId} />
            </ScrollView>
          </ThemeProvider>
        </>
      )}
    </View>
  )
}

RecruiterPage.navigationOptions = transparentHeaderNavigationOptions

/**
 * Makes ranks comparable regardless of case and outer spaces, so " SSgt " and "SSGT" both become
 * "ssgt". The default covers an undefined value, which would otherwise fail on `trim`.
 */
const plain = (rank = '') => rank.trim().toLowerCase()

/**
 * Gives a falsy value for a recruiter without a rank and undefined for an abbreviation that is not
 * in the table. The heading then leaves out the line and does not show the raw abbreviation.
 */
const fullRankOf = ({ rank }: Recruiter) =>
  rank && TYPES_OF_VD_RANKS.find((each) => plain(each.abbreviation) === plain(rank))?.fullName

type HeadingProps = { recruiter: Recruiter; image?: string }

function RecruiterPageDetailHeading({ recruiter, image }: HeadingProps) {
  const { firstName, lastName } = recruiter
  const fullRank = fullRankOf(recruiter)
  // The overseas category stands in when there is no type name. This differs from the row in the
  // finder, which has separate lines for the two.
  const role = typeNameOf(recruiter) ?? overseasCategoryOf(recruiter)
  // The name needs both parts: with just a first or a last name the line is left out. The checks
  // end in null because React Native fails on an empty string rendered outside a text.
  return (
    <DetailHeading centerContent source={pictures.recruiterDetail}>
      {image ? (
        <RemoteImage accessibilityLabel="" source={image} contentFit="cover" style={styles.photo} />
      ) : (
        <View style={[styles.photo, styles.emblem]}>
          <Valdren size={75} color={DarkPalette.brand.brand} />
        </View>
      )}
      {fullRank ? (
        <Text scale="l" weight="subheading" tone="contrast" style={styles.centered}>
          {fullRank.toUpperCase()}
        </Text>
      ) : null}
      {firstName && lastName ? (
        <Text
          accessibilityRole="header"
          scale="xxl"
          weight="heading"
          tone="contrast"
          style={styles.centered}
        >
          {`${firstName} ${lastName}`.toUpperCase()}
        </Text>
      ) : null}
      {role ? <Text style={styles.centered}>{role}</Text> : null}
    </DetailHeading>
  )
}

/**
 * Builds the rows in a fixed order: phone, email, office, website. The office needs street, city,
 * state and zip code together, so one missing part hides the row. The website depends on
 * `recruiterId`, which the finder's lookup by email may not have supplied.
 */
function ContactInfo({ recruiter, recruiterId }: { recruiter: Recruiter; recruiterId?: string }) {
  const dispatch = useDispatch()
  // Passed to the browser helper, which decides on the event. `noLoadingOverlay` is meant to keep
  // the logging from covering the page while the link opens.
  const log = (event: AnalyticsEvent) =>
    dispatch(request(analyticsActions.LOG_EVENT, event, noLoadingOverlay))
  // The phone number is shown as it was recorded; `dialable` is applied just for the `tel:` link.
  const { officePhone, email, address, city, state, zipCode } = recruiter
  return (
    <>
      <ContactInfoHeading>
        <Text accessibilityLabel="Contact Info Header" weight="heading" tone="contrast">
          CONTACT INFO
        </Text>
      </ContactInfoHeading>
      {officePhone ? (
        <RecruiterPageRow
          icon={Phone}
          label="Phone Number"
          value={officePhone}
          onPress={() => openUrl(`tel:${dialable(officePhone)}`)}
        />
      ) : null}
      {email ? (
        <RecruiterPageRow
          icon={Mail}
          label="Email Address"
          value={email}
          onPress={() => openUrl(`mailto:${email}`)}
        />
      ) : null}
      {address && city && state && zipCode ? (
        <RecruiterPageRow
          icon={UtilityLocation}
          label="Recruiting Office"
          accessibilityLabel="Recruiting Office Header"
          value={
            <>
              <Text>{address}</Text>
              <Text>
                {`${city}, ${state} ${zipCode}  `}
                <Text accessibilityLabel="Map Button" tone="action">
                  Map
                </Text>
              </Text>
            </>
          }
          onPress={() =>
            handleOpenLinkInBrowser(
              queryStringURL(directionsUrl, { daddr: `${address}, ${city}` }),
              log,
            )
          }
        />
      ) : null}
      {recruiterId ? (
        <RecruiterPageRow
          icon={UtilityExternalLink}
          label="Website"
          value="Visit Recruiter Website"
          onPress={() => handleOpenLinkInBrowser(recruiterProfileUrl(recruiterId), log)}
        />
      ) : null}
    </>
  )
}

interface RecruiterPageRowProps {
  icon: IconComponent
  label: string
  /** The accessibility label of the text `label`. */
  accessibilityLabel?: string
  /**
   * A string is wrapped in a text with the action tone. Anything else is rendered as it is and
   * must bring its own text elements, as the office address does to colour just the word "Map".
   */
  value: React.ReactNode
  onPress: () => void
}

/**
 * `icon` is renamed to `Icon` because JSX treats a lowercase tag as a built-in element and not as
 * a variable.
 */
const RecruiterPageRow = ({
  icon: Icon,
  label,
  accessibilityLabel,
  value,
  onPress,
}: RecruiterPageRowProps) => (
  <ContactInfoRow underlayColor={LightPalette.background.highlight} onPress={onPress}>
    <Text
      accessibilityLabel={accessibilityLabel}
      weight="subheading"
      tone="contrast"
      style={styles.rowLabel}
    >
      {label}
    </Text>
    <View style={styles.rowValue}>
      <Icon size={FontSizes.m} tone="nonessential" />
      <View style={styles.shrink}>
        {typeof value === 'string' ? <Text tone="action">{value}</Text> : value}
      </View>
    </View>
  </ContactInfoRow>
)

/**
 * The colours here and in the row below are taken from the palette handed to the function, so
 * these parts follow the surrounding theme and need no fixed colours.
 */
const ContactInfoHeading = styled(View, (palette) => ({
  paddingLeft: Spacing.m,
  paddingVertical: Spacing.s,
  backgroundColor: palette.background.level1,
}))

const ContactInfoRow = styled(Touchable, (palette) => ({
  paddingHorizontal: Spacing.m,
  paddingVertical: Spacing.s,
  borderBottomWidth: 1,
  borderBottomColor: palette.background.accent,
}))

/**
 * Side of the square for the photo and for the emblem in its place. Half of it, 57, is the radius
 * that turns both into circles, so changing this one number keeps them round.
 */
const PHOTO = 114

/**
 * `emblem` is laid over `photo`, adding the centring and the background while size and radius stay
 * shared.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2, marginBottom: Spacing.m },
  emblem: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LightPalette.background.level0,
  },
  centered: { ...Shadows.textMid, textAlign: 'center' },
  rowLabel: { paddingBottom: Spacing.s },
  rowValue: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
  shrink: { flexShrink: 1 },
})
