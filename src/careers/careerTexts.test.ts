/*
 * Checks the functions that turn career content and qualification rules into text, and those that
 * choose videos and group members by their scores. They are called directly with small literal
 * values, without a store or requests. The rule texts are driven by a table of cases that share
 * one height and weight table.
 */
import { getTextFromHtml, getTextFromHtmlList } from '#/careers/html'
import { relatedVideos } from '#/careers/page/relatedVideos'
import { checkAtpMembers, groupMembers, scoreLines } from '#/careers/qualifications/members'
import type { QualificationResult } from '#/careers/qualifications/records'
import { CareerRules, parseVdscQualifications } from '#/careers/qualifications/rules'
import { ruleText } from '#/careers/qualifications/ruleText'
import { COLLECTION_TYPES } from '#/core/cms/operations/careers'
import type { Connection } from '#/recruiters/connections/records'

test('content is shown without its markup', () => {
  // The second item has an upper-case tag, an attribute, an entity and nested markup, none of
  // which may show in the result.
  const list = '<ul>\n<li>Ages 17 to 42</li><LI class="b">Search &amp; <b>Rescue</b></li></ul>'
  expect(getTextFromHtmlList(list)).toEqual(['Ages 17 to 42', 'Search & Rescue'])
  // Markup that was itself escaped must go too, while the lone "<" in the next case is text and
  // has to stay.
  expect(getTextFromHtmlList('<li>&lt;i&gt;One&lt;/i&gt;</li>\n')).toEqual(['One'])
  expect(getTextFromHtml('<p>Less than 5 &lt; 6</p>')).toBe('Less than 5 < 6')
  // Paragraphs on one line are joined by a space, and so is text around a line break tag. Only the
  // newline between the blocks is kept.
  const paragraphs = '<p>Lead the <b>crew</b>.</p> <p>You<br/>fly.</p>\n<ul>  <li>By day</li></ul>'
  expect(getTextFromHtml(paragraphs)).toBe('Lead the crew. You fly.\nBy day')
  expect(getTextFromHtmlList('<li>A\n  degree<br>in law</li>')).toEqual(['A degree in law'])
})

test("a career's videos are those of its field, then those about any career", () => {
  const channels = ['Careers', 'Fitness', 'Health'].map((type, id) => ({
    id,
    type,
    videos: [{ id, videoId: type }],
  }))
  // The added channel has neither a type nor videos, and must be passed over without an error.
  const ids = (category?: string) =>
    relatedVideos([...channels, { id: 9 }], category).map(({ videoId }) => videoId)
  // "Health Care" matches the channel "Health", which comes before "Careers" although it is last
  // in the input. "Fitness" matches neither and is left out.
  expect(ids('Health Care')).toEqual(['Health', 'Careers'])
  expect(ids()).toEqual(['Careers'])
})

/**
 * There is a row for height 70 only, so the heights 0 and 71 below have no weight limit to show.
 */
const tables = { [COLLECTION_TYPES.HEIGHT_AND_WEIGHTS]: [{ height: 70, maxWeight: 190 }] }
/**
 * Taken by position: these cases rely on age, height and weight being the first three enlisted
 * rules, in this order.
 */
const [age, height, weight] = CareerRules.ENLISTED as QualificationResult[]

test.each<[string, QualificationResult | undefined, object]>([
  ['18 - 42 Years of Age', age, {}],
  [`Height Between 4'10" - 6'8"`, height, {}],
  [`Height Between 5' - 5'1"`, { ...height, minValue: 60, maxValue: 61 }, {}],
  ['Weight depends on Height', weight, { height: 0 }],
  ['Weight depends on Height', weight, { height: 71 }],
  ['Weight less than 190 lbs', weight, { height: 70 }],
  ['College', { type: 'values', values: [{ label: 'College', value: 'college' }] }, {}],
  ['Admin Score of at least 45', { type: 'asvab', label: 'Admin', requirement: 45 }, {}],
  ['US Citizenship Required', { type: 'usCitizenship', label: 'US Citizenship Required' }, {}],
])('a rule reads "%s"', (text, rule, assessment) => {
  // Heights are given in inches: 60 is 5 times 12 and reads 5', and 61 reads 5'1".
  expect(ruleText(rule ?? {}, assessment, tables)).toBe(text)
})

test('a recruiter sees which members have the scores that a career requires', () => {
  const member = (id: string, training?: object) =>
    ({ sort: id, profile: { id, training } }) as Connection
  // The required score is 50, so 50 passes and 49 fails. An empty training record leaves the
  // outcome undetermined, whereas a member with no record at all is expected among the qualified.
  const members = [
    member('Ada', { generalScore: 50 }),
    member('Ben', { generalScore: 49 }),
    member('Cleo', {}),
    member('Dov'),
  ]
  const rules = parseVdscQualifications({ vdsc: '1A', general: 50, requiresCitizenship: true })
  const groups = groupMembers(checkAtpMembers(rules, members))
  expect(groups.map(({ name, members }) => [name, members.map(({ user }) => user.sort)])).toEqual([
    ['Qualified', ['Ada', 'Dov']],
    ['Unqualified', ['Ben']],
    ['Undetermined', ['Cleo']],
  ])
  const results = ['mechanicalScore', 'adminScore', 'generalScore'].map((attributeName) => ({
    attributeName,
  }))
  // Scores are put two to a line, so the third stands alone. A missing score and a score of 0 both
  // read "None".
  expect(scoreLines(results, { mechanicalScore: 45, generalScore: 0 })).toEqual([
    'Mech Score: 45 | Admn Score: None',
    'Gen Score: None',
  ])
})
