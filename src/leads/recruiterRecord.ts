import { useSelector } from 'react-redux'
import { cms, inUse, parseContent } from '#/core/cms/content'
import { HttpRequests } from '#/core/http/HttpRequests'
import { all, listOf, recordOf, text } from '#/core/http/schemas'
import { useQuery } from '#/core/queries/queries'
import { loggedInUserSelector } from '#/profile/selectors'

/** A recruiter's office, from the content service. */
const recruiterInformation = recordOf(
  {},
  all(
    text,
    ...(['rank', 'officePhone', 'address', 'city', 'state', 'zipCode'] as const),
    ...(['component', 'recruiterComponent'] as const),
  ),
)

type RecruiterInformation = ReturnType<typeof recruiterInformation>

async function getRecruiters(email: string): Promise<RecruiterInformation[]> {
  const url = cms('recruiters', 'recruiters')
  const query = inUse<Record<string, string>>({ 'filters[email][$eq]': email }, { email })
  const answer = await HttpRequests.getRequest(url, query)
  return parseContent(listOf(recruiterInformation), url, answer).data.data
}

/** The signed-in recruiter's own record; undefined until it is there, and without one. */
export function useRecruiterInformation() {
  const email = useSelector(loggedInUserSelector)?.email ?? ''
  const { data } = useQuery({
    queryKey: ['recruiterInformation', email],
    queryFn: () => getRecruiters(email),
    enabled: Boolean(email),
  })
  return data?.[0]
}
