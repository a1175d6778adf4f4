import { cleanPhoneNumber } from '#/core/utils/format'
import { toFileName } from '#/leads/links/useSaveQrImage'
import { calculateReferralAge, getMissingItemText } from '#/leads/prospect'
import type { LeadItem, ReferralItem } from '#/leads/records'
import { buildUrl } from '#/leads/refer/friendLink'
import { recruiterProfileUrl, referralUrl } from '#/leads/urls'
import { personalDataAccess } from '#/leads/view/personalDataAccess'
import { personalDataRows, prospectRows } from '#/leads/view/rows'

test.each([
  ['(210) 555-0134 Ext. 12', '2105550134,12'],
  ['2105550134', '2105550134'],
])('the phone number %s is dialled as %s', (stored, dialled) => {
  expect(cleanPhoneNumber(stored)).toBe(dialled)
})

test('links name the lead, the event or the referrer, as far as they are known', () => {
  const path = (url?: string) => url?.replace(/^.*\/(referral|recruiter)/, '$1')
  expect([
    path(referralUrl('l1')),
    path(referralUrl('')),
    path(recruiterProfileUrl('u1')),
    path(recruiterProfileUrl('u1', undefined, 'e 1')),
    path(recruiterProfileUrl('u1', 'l1', 'e1')),
    path(buildUrl({ firstName: 'Ann', lastName: 'Lee' }, 'l1')),
    path(buildUrl({ firstName: 'Ann', lastName: '🌵Lee' }, 'l1')),
    path(buildUrl({ firstName: 'Ann' }, null)),
  ]).toEqual([
    'referral?id=l1',
    undefined,
    'recruiter/u1',
    'recruiter/u1?eventId=e%201',
    'recruiter/u1?leadId=l1&eventId=e1',
    'referral?referrerId=l1&referrerFirstName=Ann&referrerLastName=L.',
    `referral?referrerId=l1&referrerFirstName=Ann&referrerLastName=${encodeURIComponent('🌵')}.`,
    'referral?unknownReferrer=true',
  ])
})

test('what is missing for a reward is named', () => {
  expect([getMissingItemText(), getMissingItemText(true), getMissingItemText(true, true)]).toEqual([
    'KMN ID Number and Commander Support Staff Email',
    'Commander Support Staff Email',
    undefined,
  ])
})

test('a lead and a referral are shown by what is known of them', () => {
  const lead: LeadItem = { id: 'l1', type: 'LEAD', phoneNumber: '2105550134', secondarySource: 'X' }
  const referral: ReferralItem = { ...lead, type: 'REFERRAL', age: 0, dateOfBirth: '2000-01-01' }
  const shown = (item: LeadItem | ReferralItem) =>
    new Map(prospectRows(item, [], Date.now()).map(({ label, value }) => [label, value]))
  expect([...shown(lead).keys()]).not.toContain('Age')
  expect(shown(lead).get('Event Type')).toBe('X')
  expect([...shown(referral).keys()]).not.toContain('Recruit Assigned To Me')
  expect(shown(referral).get('Age')).toBe(String(calculateReferralAge(referral, Date.now())))
})

test.each([
  [{ age: 0, dateOfBirth: 'soon' }, null],
  [{}, null],
  [{ age: 17, dateOfBirth: '1990-01-01' }, 17],
])('the age of %j is %s', (prospect, age) => {
  expect(calculateReferralAge(prospect, Date.now())).toBe(age)
})

test('a date of birth is the same day in every time zone', () => {
  const [birth] = personalDataRows({ referralId: 'r1', dateOfBirth: '2001-03-04' })
  expect(birth?.value).toBe('03-04-2001')
})

test('personal data needs a valid access form, then a code', () => {
  const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString()
  const form = { piiAccessEffectiveOnDate: day(-1), piiAccessExpirationDate: day(1) }
  expect([
    personalDataAccess(undefined),
    personalDataAccess({ ...form, piiAccessExpirationDate: day(-0.5), piiAccessToken: 't' }),
    personalDataAccess(form),
    personalDataAccess({ ...form, piiAccessToken: 't' }),
  ]).toEqual(['none', 'none', 'needsCode', 'granted'])
})

test.each([
  [' Job Fair! ', 'Job_Fair_'],
  ['Été 🎉 2027', '_t____2027'],
  ['  ', 'vantor_qr_code'],
  [undefined, 'vantor_qr_code'],
])('the picture of "%s" is named %s', (title, name) => {
  expect(toFileName(title)).toBe(name)
})
