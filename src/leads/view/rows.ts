import { formatDate, getLocalDate } from '#/core/dates/dates'
import {
  mapEventTypeValueToLabel,
  REFERRAL_CITIZENSHIP_OPTIONS,
  REFERRAL_CONTACT_TYPES,
  REFERRAL_EDUCATION_LEVELS,
} from '#/leads/options'
import { calculateReferralAge } from '#/leads/prospect'
import type {
  EventTypeOption,
  LeadItem,
  PiiData,
  ReferralItem,
  ReferralListItem,
} from '#/leads/records'

export interface DataRow {
  label: string
  value?: string | null
  /** The rows that the page draws in a way of their own. */
  kind?: 'phone' | 'email' | 'weight'
}

const DATE = 'MM-dd-yyyy'

const formatDay = (date?: string | number) => (date ? formatDate(getLocalDate(date), DATE) : '')

const yesOrNo = (value?: boolean) => (value ? 'Yes' : 'No')

const contact = (item: ReferralListItem): DataRow[] => [
  { label: 'Phone Number', value: item.phoneNumber, kind: 'phone' },
  { label: 'Email', value: item.email, kind: 'email' },
]

function body(
  item: ReferralListItem,
  eventTypes: readonly EventTypeOption[],
  now: number,
): DataRow[] {
  const { age, dateOfBirth, height, weight, secondarySource } = item
  const eventType = mapEventTypeValueToLabel(secondarySource, eventTypes) ?? secondarySource
  return [
    ...(age || dateOfBirth
      ? [{ label: 'Age', value: String(calculateReferralAge(item, now) ?? '') }]
      : []),
    ...(height ? [{ label: 'Height', value: `${height}in` }] : []),
    ...(weight ? [{ label: 'Weight', value: `${weight}lbs`, kind: 'weight' } as const] : []),
    ...(eventType ? [{ label: 'Event Type', value: eventType }] : []),
    { label: 'Destination', value: item.fastTrack ? 'TALLUX-TF' : 'LRC' },
  ]
}

const created = ({ createdAt }: ReferralListItem) => ({
  label: 'Date Created',
  value: createdAt ? formatDate(createdAt, DATE) : '',
})

const leadRows = (
  lead: LeadItem,
  eventTypes: readonly EventTypeOption[],
  now: number,
): DataRow[] => [
  { label: 'First Name', value: lead.firstName },
  { label: 'Last Name', value: lead.lastName },
  ...contact(lead),
  ...body(lead, eventTypes, now),
  { label: 'Process Type', value: lead.processType },
  { label: 'Recruit Assigned To Me', value: yesOrNo(lead.recruitAssignedToMe) },
  { label: 'Component', value: lead.recruiterComponent },
  { label: 'Lead Type', value: lead.leadType },
  created(lead),
  { label: 'Notes', value: lead.notes },
]

const referralRows = (
  referral: ReferralItem,
  eventTypes: readonly EventTypeOption[],
  now: number,
): DataRow[] => [
  { label: 'First Name', value: referral.firstName },
  { label: 'Middle Name', value: referral.middleName },
  { label: 'Last Name', value: referral.lastName },
  ...body(referral, eventTypes, now),
  ...(referral.fastTrack
    ? [{ label: 'Recruit Assigned To Me', value: yesOrNo(referral.recruitAssignedToMe) }]
    : []),
  { label: 'Lead Type', value: referral.leadType },
  created(referral),
  ...contact(referral),
  { label: 'Previous Service', value: yesOrNo(referral.armedServices) },
  { label: 'Contact By Valdren', value: yesOrNo(referral.contactByValdren) },
  { label: 'Contact By Garrowan', value: yesOrNo(referral.contactByGarrowan) },
  { label: 'Contact By The Reserve', value: yesOrNo(referral.contactByTheReserve) },
  {
    label: 'Preferred Method of Contact',
    value: REFERRAL_CONTACT_TYPES[referral.preferredMethodOfContact ?? ''],
  },
]

export const prospectRows = (
  item: ReferralListItem,
  eventTypes: readonly EventTypeOption[],
  now: number,
) => (item.type === 'LEAD' ? leadRows(item, eventTypes, now) : referralRows(item, eventTypes, now))

export const personalDataRows = (data: PiiData): DataRow[] => [
  { label: 'Date of Birth', value: formatDay(data.dateOfBirth) },
  {
    label: 'Citizenship',
    value: mapEventTypeValueToLabel(data.citizenship, REFERRAL_CITIZENSHIP_OPTIONS),
  },
  { label: 'Address', value: data.address },
  { label: 'City', value: data.city },
  { label: 'State', value: data.state },
  { label: 'Zip', value: data.zipCode },
  { label: 'Education Level', value: REFERRAL_EDUCATION_LEVELS[data.educationLevel ?? ''] },
]
