import {
  type DefaultError,
  hashKey,
  type InfiniteData,
  onlineManager,
  QueryClient,
  type QueryKey,
  type UseInfiniteQueryOptions,
  type UseMutationOptions,
  type UseQueryOptions,
  useInfiniteQuery as useInfiniteQueryOf,
  useIsMutating as useIsMutatingOf,
  useMutation as useMutationOf,
  useQuery as useQueryOf,
} from '@tanstack/react-query'
import { isOverload, responseStatus } from '#/core/http/HttpFailure'

export { hashKey, onlineManager, type QueryKey, type UseMutationOptions, type UseQueryOptions }

// The hooks are bound to the one client here instead of through a provider, so that the library loads
// with the first screen that uses it and not with the app.

// Offline, the library would otherwise pause requests and send them later, when the user no longer
// expects them.
const networkMode = 'always'

const MAX_RETRIES = 3

/** Repeats what a retry can mend; a request that was refused (4xx) would be refused again. */
function retry(failureCount: number, error: Error) {
  // Offline, retries would only keep the loaded data or the error behind a loading state.
  if (!onlineManager.isOnline()) return false
  const status = responseStatus(error)
  return (status === undefined || isOverload(status)) && failureCount < MAX_RETRIES
}

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { networkMode, retry },
    // The variables can be passwords and other personal data, so they aren't kept for long (in ms).
    // Not 0: a pending mutation whose screen has closed would then poll without a pause.
    mutations: { networkMode, gcTime: 1000 },
  },
})

export function useQuery<Answer, Failure = DefaultError, Data = Answer>(
  options: UseQueryOptions<Answer, Failure, Data, QueryKey>,
) {
  return useQueryOf(options, queryClient)
}

export function useInfiniteQuery<Page, PageParam, Data = InfiniteData<Page, PageParam>>(
  options: UseInfiniteQueryOptions<Page, DefaultError, Data, QueryKey, PageParam>,
) {
  return useInfiniteQueryOf(options, queryClient)
}

export function useMutation<Answer, Params = void, Failure = DefaultError, Context = unknown>(
  options: UseMutationOptions<Answer, Failure, Params, Context>,
) {
  return useMutationOf(options, queryClient)
}

/** Whether a mutation with this key is running, also one that a closed screen started. */
export const useIsMutating = (mutationKey: QueryKey) =>
  useIsMutatingOf({ mutationKey }, queryClient) > 0
