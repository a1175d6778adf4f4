import { newCms } from '#/core/cms/content'
import { record, type Schema } from '#/core/http/schemas'
import { getPublic } from '#/core/queries/backend'
import { type QueryKey, type UseQueryOptions, useQuery } from '#/core/queries/queries'

/**
 * Reads a list or a record of the content service through the query cache:
 *
 *     useContentQuery(['channels'], listOf(channel), 'channels?populate=*')
 */
export const useContentQuery = <Content>(
  queryKey: QueryKey,
  schema: Schema<Content>,
  path: string,
  options?: Pick<UseQueryOptions<Content, Error, Content, QueryKey>, 'enabled' | 'staleTime'>,
) =>
  useQuery({
    ...options,
    queryKey,
    queryFn: async () => schema((await getPublic(record, newCms(path))).data),
  })
