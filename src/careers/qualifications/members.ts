import type {
  AtpMemberQualification,
  CareerQualifications,
  QualificationResult,
} from '#/careers/qualifications/records'

const shortNames: Readonly<Record<string, string | undefined>> = {
  adminScore: 'Admn',
  engineeringScore: 'Elec',
  generalScore: 'Gen',
  mechanicalScore: 'Mech',
  qtScore: 'AFQT',
}

const isComplete = ({ asvabQualifications }: AtpMemberQualification) =>
  asvabQualifications.every(({ hasBeenCompleted }) => hasBeenCompleted)

/** A recruiter's members by whether they qualify for a career, without empty groups. */
export function groupMembers(qualifications?: CareerQualifications) {
  const { qualifiedAtpMembers = [], unqualifiedAtpMembers = [] } = qualifications ?? {}
  return [
    { name: 'Qualified', verb: 'tentatively', members: qualifiedAtpMembers },
    { name: 'Unqualified', verb: "don't", members: unqualifiedAtpMembers.filter(isComplete) },
    {
      name: 'Undetermined',
      verb: "don't",
      members: unqualifiedAtpMembers.filter((member) => !isComplete(member)),
    },
  ].filter(({ members }) => members.length > 0)
}

/** The member's scores, two a line: "Mech Score: 45 | Gen Score: None". */
export function scoreLines(results: readonly QualificationResult[], training?: object | null) {
  const scores = results.map(({ attributeName = '' }) => {
    const score = (training as Record<string, unknown> | null | undefined)?.[attributeName]
    return attributeName ? `${shortNames[attributeName]} Score: ${score || 'None'}` : ''
  })
  return Array.from({ length: Math.ceil(scores.length / 2) }, (_, line) =>
    scores.slice(line * 2, line * 2 + 2).join(' | '),
  )
}
