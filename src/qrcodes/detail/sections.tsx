/*
 * Builds the smaller sections of a code's details on top of QrContentItem: event dates, counts,
 * description and contact person. The counts and the description can show a loading row in their
 * place. Contact details are tappable and open a sheet of actions, which start once one is chosen.
 */
import { Text } from '#/components/base/Text'
import { LoadingListItem } from '#/components/lists/LoadingListItem'
import { type ActionSheetOptions, showActionSheet } from '#/components/sheets/showActionSheet'
import { EVENT_DATE_FORMAT, formatDate } from '#/core/dates/dates'
import { openUrl } from '#/core/links/openers'
import { formatPhoneNumber } from '#/core/utils/format'
import { CalendarThin } from '#/design/icons/CalendarThin'
import { CInfo } from '#/design/icons/CInfo'
import { Connections } from '#/design/icons/Connections'
import { Person } from '#/design/icons/Person'
import { Spacing } from '#/design/tokens'
import { clipboard } from '#/platform/clipboard'
import { QrContentItem, QrInfoRow } from '#/qrcodes/detail/QrContentItem'

type Loading = { isLoading?: boolean }

type QrEventDateProps = { startDateTime: string; endDateTime: string; label: string }

/**
 * Both dates are required, so the caller checks that they exist. A start at 00:15 is printed as
 * 2415 and not 0015.
 */
export const QrEventDate = ({ startDateTime, endDateTime, label }: QrEventDateProps) => (
  <QrContentItem title={label} Icon={CalendarThin}>
    <QrInfoRow label="Start: ">{dayAndTime(startDateTime)}</QrInfoRow>
    <QrInfoRow label="End: ">{dayAndTime(endDateTime)}</QrInfoRow>
  </QrContentItem>
)

/** "5 Mar 2024 at 1530". The hour after midnight is the 24th. */
const dayAndTime = (date: string) => formatDate(date, `${EVENT_DATE_FORMAT} 'at' kkmm`)

type QrMetricsProps = Loading & { views?: number; submits?: number }

/**
 * Counts that are undefined show as 0, which is why loading is checked first: a code still on its
 * way would otherwise seem to have no views.
 */
export function QrMetrics({ views = 0, submits = 0, isLoading }: QrMetricsProps) {
  if (isLoading) return <LoadingListItem />
  return (
    <QrContentItem title="QR Code Stats" Icon={Connections}>
      <Count label="Views: ">{views}</Count>
      <Count label="Submits: ">{submits}</Count>
    </QrContentItem>
  )
}

/**
 * The number is bold and the label plain, the reverse of QrInfoRow.
 */
const Count = ({ label, children }: { label: string; children: number }) => (
  <Text scale="s">
    {label}
    <Text weight="bold" scale="s">
      {children}
    </Text>
  </Text>
)

type QrDescriptionProps = Loading & { description?: string; title: string }

export function QrDescription({ description, title, isLoading }: QrDescriptionProps) {
  // Has to come before the check for a description, or a section still loading would vanish
  // instead of showing its placeholder.
  if (isLoading) return <LoadingListItem />
  // An empty description also removes the whole section, so no bare title is left behind.
  if (!description) return null
  return (
    <QrContentItem title={title} Icon={CInfo}>
      {description}
    </QrContentItem>
  )
}

type QrContactInfoProps = {
  contactName?: string
  contactEmail?: string
  contactPhone?: string
}

/**
 * Each detail is optional. The name becomes the title, with 'Contact Info' when it is missing or
 * empty; a name alone gives a section with a title and no links.
 */
export function QrContactInfo({
  contactName,
  contactEmail: email,
  contactPhone: phone,
}: QrContactInfoProps) {
  // Formatting is for display: the call, text and copy actions use the phone number as it was
  // passed in. Each action closes over the value of this render, and the promise from the
  // clipboard is deliberately not awaited.
  return (
    <QrContentItem title={contactName || 'Contact Info'} Icon={Person}>
      {email ? (
        <ContactLink
          actions={[
            { title: 'Email', action: () => openUrl(`mailto:${email}`) },
            { title: 'Copy Email', action: () => void clipboard.set(email) },
          ]}
        >
          {email}
        </ContactLink>
      ) : null}
      {phone ? (
        <ContactLink
          actions={[
            { title: 'Call', action: () => openUrl(`tel:${phone}`) },
            { title: 'Text', action: () => openUrl(`sms:${phone}`) },
            { title: 'Copy Phone Number', action: () => void clipboard.set(phone) },
          ]}
        >
          {formatPhoneNumber(phone)}
        </ContactLink>
      ) : null}
    </QrContentItem>
  )
}

/**
 * A tap just opens the sheet. Email offers two actions and phone three, all through this one
 * component.
 */
const ContactLink = ({ actions, children }: ActionSheetOptions & { children: string }) => (
  <Text
    tone="action"
    scale="s"
    style={{ paddingVertical: Spacing.xs }}
    onPress={() => showActionSheet({ actions })}
  >
    {children}
  </Text>
)
