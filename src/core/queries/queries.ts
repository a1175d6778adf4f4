import {
  type DefaultError,
  QueryClient,
  type QueryKey,
  type UseMutationOptions,
  type UseQueryOptions,
  useIsMutating as useIsMutatingOf,
  useMutation as useMutationOf,
  useQuery as useQueryOf,
} from '@tanstack/react-query'

// Bound to the one client here, so that the cache comes with the first screen that asks it, and not
// with the app.

// Only browsers know that they are offline. What they hold back until they are not would be sent when
// the user thinks of something else.
const networkMode = 'always'

/** What screens asked of the services by themselves, by the keys of their queries. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { networkMode }, mutations: { networkMode } },
})

export function useQuery<Answer, Failure = DefaultError, Data = Answer>(
  options: UseQueryOptions<Answer, Failure, Data, QueryKey>,
) {
  return useQueryOf(options, queryClient)
}

export function useMutation<Answer, Params = void, Failure = DefaultError>(
  options: UseMutationOptions<Answer, Failure, Params>,
) {
  return useMutationOf(options, queryClient)
}

/** Whether a mutation of this key is on its way, also one that a closed screen began. */
export const useIsMutating = (mutationKey: QueryKey) =>
  useIsMutatingOf({ mutationKey }, queryClient) > 0
