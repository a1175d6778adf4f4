import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text, type TextProps } from '#/components/base/Text'
import { ListItem } from '#/components/lists/ListItem'
import type { SheetAction } from '#/components/sheets/showActionSheet'
import { addToDate, DATETIME_UNITS, dateIsBetween } from '#/core/dates/dates'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { useNow } from '#/core/useNow'
import type { TextTone } from '#/design/palettes'
import { ExcessWeight, OverweightAmountIndicator } from '#/leads/log/OverweightAmountIndicator'
import { prospectActions } from '#/leads/log/prospectActions'
import { calculateReferralAge, prospectName } from '#/leads/prospect'
import {
  type LeadItem,
  PROCESS_TYPES,
  type ReferralItem,
  type ReferralListItem,
} from '#/leads/records'

type ProspectRowProps = {
  item: ReferralListItem
  linkSends: (lead: LeadItem, now: number) => SheetAction[]
}

export function ProspectRow({ item, linkSends }: ProspectRowProps) {
  const dispatch = useDispatch()
  const now = useNow()
  const isLead = item.type === 'LEAD'
  const detail = (
    <View style={styles.details}>
      {isLead ? (
        <LeadDetails lead={item} now={now} />
      ) : (
        <ReferralDetails referral={item} now={now} />
      )}
    </View>
  )
  const sends = isLead ? linkSends(item, now) : []
  return (
    <ListItem
      primary={{ title: prospectName(item), tone: 'contrast', detail }}
      actions={{ actions: prospectActions(item, dispatch, sends) }}
      onPress={() => dispatch(navigate(NAV_ROUTES.VIEW_LEAD_PAGE, { lead: item }))}
    />
  )
}

const destination = ({ fastTrack }: ReferralListItem) => (fastTrack ? 'TALLUX-TF' : 'LRC')

function ReferralDetails({ referral, now }: { referral: ReferralItem; now: number }) {
  const { age, height, weight, weightOverMax } = referral
  return (
    <>
      {age || height || weight ? (
        <Line>
          <Detail label="Age">{calculateReferralAge(referral, now)}</Detail>
          {height ? <Detail label="Height">{`${height}in`}</Detail> : null}
          {weight ? (
            <Detail label="Weight" more={weightOverMax && <ExcessWeight pounds={weightOverMax} />}>
              {`${weight}lbs`}
            </Detail>
          ) : null}
        </Line>
      ) : null}
      <Line>
        <Detail label="Dest.">{destination(referral)}</Detail>
      </Line>
    </>
  )
}

function LeadDetails({ lead, now }: { lead: LeadItem; now: number }) {
  const { age, dateOfBirth, height, weight, createdAt, processType } = lead
  const { rx2pStatus, prescreeningStatus } = lead
  const isNew =
    createdAt && dateIsBetween(now, createdAt, addToDate(createdAt, 1, DATETIME_UNITS.DAYS))
  const isExpired = prescreeningStatus === 'EXPIRED'
  return (
    <>
      <Line>
        {height ? <Detail label="Height">{`${height}in`}</Detail> : null}
        {weight ? (
          <Detail label="Weight" more={<OverweightAmountIndicator lead={lead} />}>
            {`${weight}lbs`}
          </Detail>
        ) : null}
        {age || dateOfBirth ? <Detail label="Age">{calculateReferralAge(lead, now)}</Detail> : null}
        {isNew ? 'Arriving within 24 Hr' : null}
      </Line>
      <Line
        accessibilityLabel="Send to Information"
        accessibilityValue={{ text: destination(lead) }}
      >
        <Detail label="Sent to">{destination(lead)}</Detail>
      </Line>
      {processType === PROCESS_TYPES.STUDENT_RECRUITER ? <Line>Student Recruiter</Line> : null}
      <Line>
        {isSent(rx2pStatus) ? <Status label="RX2P:">{STATUS_TEXTS[rx2pStatus]}</Status> : null}
        {isSent(prescreeningStatus) ? (
          <Status label="Prescreen:" tone={isExpired ? 'negative' : 'contrast'}>
            {STATUS_TEXTS[prescreeningStatus]}
          </Status>
        ) : null}
      </Line>
    </>
  )
}

const STATUS_TEXTS = {
  SENT_TO_LEAD: 'Sent',
  ACCEPTED: 'Accepted',
  COMPLETED: 'Completed',
  EXPIRED: 'Expired',
} as const

const isSent = (status: string | undefined): status is keyof typeof STATUS_TEXTS =>
  status !== undefined && Object.hasOwn(STATUS_TEXTS, status)

type LineProps = Omit<TextProps, 'children'> & { children: ReactNode }

/** Draws the given pieces with a bar between them; nothing when there are none. */
function Line({ children, ...rest }: LineProps) {
  const pieces = [children].flat().filter(Boolean)
  if (!pieces.length) return null
  return (
    <Text scale="s" tone="contrast" {...rest}>
      {pieces.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a line have fixed places
        <Fragment key={index}>
          {index > 0 ? ' | ' : null}
          {piece}
        </Fragment>
      ))}
    </Text>
  )
}

type DetailProps = { label: string; children: ReactNode; more?: ReactNode }

const Detail = ({ label, children, more }: DetailProps) => (
  <>
    {`${label} `}
    <Text scale="s" tone="contrast" weight="bold">
      {children}
    </Text>
    {more}
  </>
)

type StatusProps = { label: string; children: string; tone?: TextTone }

const Status = ({ label, children, tone = 'contrast' }: StatusProps) => (
  <>
    <Text scale="s" tone="contrast" weight="bold">
      {`${label} `}
    </Text>
    <Text scale="s" tone={tone}>
      {children}
    </Text>
  </>
)

const styles = StyleSheet.create({ details: { flex: 1, gap: 2 } })
