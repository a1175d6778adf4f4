/*
 * Judges a recruiter's members by a career's ASVAB score rules and prepares the outcome for
 * display. `useAtpMembers` reads the members from the store and hands them with the career's rules
 * to `checkAtpMembers`. `groupMembers` sorts its results into named groups, and `scoreLines` turns
 * scores into text. The grouping rests on the `hasPassed` and `hasBeenCompleted` flags of each
 * result.
 */
import { useSelector } from 'react-redux'
import { evaluateAsvab } from '#/careers/qualifications/evaluate'
import type {
  AtpMemberQualification,
  QualificationResult,
  QualificationRule,
} from '#/careers/qualifications/records'
import type { Career } from '#/careers/records'
import type { Connection } from '#/recruiters/connections/records'
import { getAtpConnections } from '#/recruiters/connections/selectors'

const shortNames: Readonly<Record<string, string | undefined>> = {
  adminScore: 'Admn',
  engineeringScore: 'Elec',
  generalScore: 'Gen',
  mechanicalScore: 'Mech',
  qtScore: 'AFQT',
}

/** Compares the test scores of members with those that a career requires. */
export function checkAtpMembers(
  rules: readonly QualificationRule[],
  members: readonly Connection[],
): AtpMemberQualification[] {
  const scoreRules = rules.filter(({ type }) => type === 'asvab')
  return members.map((user) => {
    // The evaluation is spread after the rule, so its fields win. `values` is taken out first
    // because a rule keeps codes there, while a result keeps options.
    const training = user.profile?.training
    const asvabQualifications = training
      ? scoreRules.map(({ values, ...rule }) => ({ ...rule, ...evaluateAsvab(rule, training) }))
      : []
    return { user, asvabQualifications }
  })
}

/** A recruiter's present members and how they compare with the career; none until its rules are loaded. */
export function useAtpMembers(career: Career | undefined) {
  const members = useSelector(getAtpConnections)
  const rules = career?.careerQualifications?.evaluatedQualifications
  return rules ? checkAtpMembers(rules, members) : []
}

/**
 * `every` is true for an empty list, so a career without score rules leaves its members qualified.
 */
export const isQualifiedMember = ({ asvabQualifications }: AtpMemberQualification) =>
  asvabQualifications.every(({ hasPassed }) => hasPassed)

const isComplete = ({ asvabQualifications }: AtpMemberQualification) =>
  asvabQualifications.every(({ hasBeenCompleted }) => hasBeenCompleted)

/** Members by whether they qualify for a career, without empty groups. */
export function groupMembers(all: readonly AtpMemberQualification[]) {
  // Splitting these by `isComplete` puts a member in exactly one group. One failed and one missing
  // score make Undetermined, not Unqualified.
  const unqualified = all.filter((member) => !isQualifiedMember(member))
  return [
    { name: 'Qualified', verb: 'tentatively', members: all.filter(isQualifiedMember) },
    { name: 'Unqualified', verb: "don't", members: unqualified.filter(isComplete) },
    {
      name: 'Undetermined',
      verb: "don't",
      members: unqualified.filter((member) => !isComplete(member)),
    },
  ].filter(({ members }) => members.length > 0)
}

/** The member's scores, two a line: "Mech Score: 45 | Gen Score: None". */
export function scoreLines(results: readonly QualificationResult[], training?: object | null) {
  const scores = results.map(({ attributeName = '' }) => {
    const score = (training as Record<string, unknown> | null | undefined)?.[attributeName]
    // A score of 0 is falsy and reads as None, like a missing one.
    return attributeName ? `${shortNames[attributeName]} Score: ${score || 'None'}` : ''
  })
  // Five scores give ceil(5 / 2) = 3 lines; the last slice, from 4 to 6, holds a single score and
  // gets no bar.
  return Array.from({ length: Math.ceil(scores.length / 2) }, (_, line) =>
    scores.slice(line * 2, line * 2 + 2).join(' | '),
  )
}
