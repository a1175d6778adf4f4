/*
 * Fetches recruiters by zip code and the photo of a recruiter's account. A search is a mutation:
 * it is sent when a screen calls `mutate(zip)`, then the answer is checked by `found`, sorted by
 * `orderRecruiters` and given out along with a `load` built from the same state. The avatar is a
 * query that needs no call, only an email.
 */
import { newCms } from '#/core/cms/content'
import { useOnReconnect } from '#/core/common/useOnReconnect'
import { config } from '#/core/config/config'
import { isRecord, listOf, optional, recordOf, type Schema, text } from '#/core/http/schemas'
import { encoded } from '#/core/http/url'
import { getPublic, useBackendMutation } from '#/core/queries/backend'
import { useQuery } from '#/core/queries/queries'
import { queryLoad } from '#/core/queries/queryLoad'
import { orderRecruiters } from '#/recruiters/finder/ordering'
import { type Recruiter, recruiter } from '#/recruiters/finder/records'

const { apiUrl, vdreCmsServiceApiUrl } = config.urls

/** An answer without a list has found nobody. */
const found: Schema<Recruiter[]> = (body) =>
  isRecord(body) && Array.isArray(body.data) ? listOf(recruiter)(body.data) : []

/** Searches for the recruiters who serve a zip code: `mutate(zip)`. */
export function useRecruiters() {
  const search = useBackendMutation(
    ['recruiters'],
    async (_, zip: string) =>
      orderRecruiters(
        await getPublic(
          found,
          newCms(encoded`recruiters-v2?filters[serviceZipCodes][$contains]=${zip}`),
        ),
      ),
    { errorToast: { description: 'Error getting recruiters' }, latestOnly: true },
  )
  const { data, isPending, isError, variables = '', mutate } = search
  // Repeats the latest zip code; the empty default covers the time before a first search.
  const refetch = () => mutate(variables)
  // Coming back online repeats a search only if it failed.
  useOnReconnect(() => isError && refetch())
  return { ...search, load: queryLoad({ data, isFetching: isPending, isError, refetch }) }
}

const account = recordOf({ data: optional(recordOf({}, { avatar: text, id: text })) })

/** The photo and the id of a recruiter's account; neither without a photo. */
export function useGetRecruiterAvatar(email = '') {
  const { data } = useQuery({
    queryKey: ['getRecruiterAvatar', email],
    queryFn: () => getPublic(account, apiUrl + encoded`/user/users/recruiter/avatar/${email}`),
    enabled: Boolean(email),
  })
  // Until an answer with `data` arrives both are undefined, and the hook gives an empty object.
  const { avatar, id } = data?.data ?? {}
  return avatar ? { image: `${vdreCmsServiceApiUrl}/user-avatar/${avatar}`, recruiterId: id } : {}
}
