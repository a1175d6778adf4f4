import type { ComponentRef, ReactNode, RefObject } from 'react'
import { type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Text } from '#/components/base/Text'
import type { IconComponent } from '#/design/icons/icon'
import { Location } from '#/design/icons/Location'
import { Mail } from '#/design/icons/Mail'
import { Phone } from '#/design/icons/Phone'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { IconSizes, Spacing } from '#/design/tokens'
import { CustomQRTextContainer } from '#/qrcodes/card/customQrParts'
import {
  CustomQRImageContainer,
  CustomQRInfoContainer,
  Divider,
} from '#/qrcodes/card/imageCardParts'
import { QRCodeCard } from '#/qrcodes/card/QRCodeCard'
import {
  NAME_TYPED_RECRUITER_COMPONENTS,
  RecruiterComponentLogo,
} from '#/qrcodes/card/RecruiterComponentLogo'

/** The recruiter that a code belongs to. */
export type Contact = {
  rank?: string | null
  firstName?: string
  lastName?: string
  email?: string
  officePhone?: string
  address?: string
  city?: string
  state?: string
  zipCode?: string
}

type CustomQrViewShotProps = Contact & {
  /** The link that the code holds. */
  url: string
  /** What `useSaveQrImage` captures. */
  qrRef: RefObject<ComponentRef<typeof View> | null>
  recruiterComponent?: string
  /** A picture for the centre of the code. */
  logo?: ImageSourcePropType
  eventName?: string
  eventDate?: string
  eventTypeLabel?: string
  description?: string
}

/** How far beyond the screen's edge the card lies. */
const OFF_SCREEN_OFFSET = 100

/** The card that is saved as a picture. It lies beside the screen, where it is laid out but not seen. */
export function CustomQrViewShot({
  url,
  qrRef,
  recruiterComponent,
  logo,
  eventName,
  eventDate,
  eventTypeLabel,
  description,
  ...contact
}: CustomQrViewShotProps) {
  const { width } = useWindowDimensions()
  return (
    <ThemeProvider palette={LightPalette}>
      <View
        ref={qrRef}
        // Android would merge views that only lay out, and couldn't capture them.
        collapsable={false}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        pointerEvents="none"
        style={[styles.card, { width, right: -(width + OFF_SCREEN_OFFSET) }]}
      >
        <View style={styles.column}>
          <CustomQRImageContainer>
            <RecruiterComponentLogo
              recruiterComponent={recruiterComponent}
              width="100%"
              height={isWide(recruiterComponent) ? 45 : 85}
            />
          </CustomQRImageContainer>
          <Divider style={{ marginTop: Spacing.l }} />
          <QRCodeCard
            url={url}
            header="Scan for Application Form"
            headerTextColor={LightPalette.text.default}
            fixedQrSize={165}
            logo={logo}
          />
          <LabelledLine label="Name" value={eventName} />
          <LabelledLine label="Date" value={eventDate} />
          <LabelledLine label="Event Type" value={eventTypeLabel} />
          <LabelledLine label="Description" value={description} />
        </View>
        <ContactBlock {...contact} />
      </View>
    </ThemeProvider>
  )
}

/** Logos with their name beside the emblem need less height. */
const isWide = (component: string | undefined) =>
  component === NAME_TYPED_RECRUITER_COMPONENTS.GARROWAN ||
  component === NAME_TYPED_RECRUITER_COMPONENTS.VALDREN_RESERVE

function LabelledLine({ label, value }: { label: string; value: string | undefined }) {
  if (!value) return null
  return (
    <CustomQRTextContainer>
      <Text style={styles.line}>
        <Text weight="heading">{`${label}: `}</Text>
        {value}
      </Text>
    </CustomQRTextContainer>
  )
}

/** Missing without the recruiter's full name and without a way to reach them. */
function ContactBlock({
  rank,
  firstName = '',
  lastName = '',
  email,
  officePhone,
  address,
  city,
  state = '',
  zipCode = '',
}: Contact) {
  const hasName = Boolean(firstName && lastName)
  if (!hasName && !email && !officePhone && !address && !city) return null
  return (
    <>
      <Divider style={{ marginTop: Spacing.l, marginBottom: Spacing.m }} />
      <View style={styles.contact}>
        {hasName ? (
          <CustomQRInfoContainer style={{ marginBottom: Spacing.s }}>
            <Text weight="bold">{[rank, firstName, lastName].filter(Boolean).join(' ')}</Text>
          </CustomQRInfoContainer>
        ) : null}
        {email ? <ContactLine Icon={Mail}>{email}</ContactLine> : null}
        {officePhone ? <ContactLine Icon={Phone}>{officePhone}</ContactLine> : null}
        {address ? <ContactLine Icon={Location}>{address}</ContactLine> : null}
        {city || state || zipCode ? (
          <Text style={styles.city}>{`${city ?? ''}, ${state} ${zipCode}`}</Text>
        ) : null}
      </View>
    </>
  )
}

const ContactLine = ({ Icon, children }: { Icon: IconComponent; children: ReactNode }) => (
  <CustomQRInfoContainer>
    <Icon size={IconSizes.s} style={{ marginRight: Spacing.m }} />
    <Text style={styles.line}>{children}</Text>
  </CustomQRInfoContainer>
)

const styles = StyleSheet.create({
  card: { position: 'absolute', top: 0, padding: Spacing.m, backgroundColor: 'white' },
  column: { alignItems: 'center' },
  // Without the minimum a word longer than the card would run out of it.
  line: { flexShrink: 1, minWidth: 0, textAlign: 'center' },
  contact: { minHeight: Spacing.xxxl },
  city: { marginLeft: Spacing.m + IconSizes.s },
})
