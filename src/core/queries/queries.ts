import {
  type DefaultError,
  QueryClient,
  type QueryKey,
  type UseMutationOptions,
  type UseQueryOptions,
  useMutation as useMutationOf,
  useQuery as useQueryOf,
} from '@tanstack/react-query'

// Bound to the one client here, so that the cache comes with the first screen that asks it, and not
// with the app.

/** What screens asked of the services by themselves, by the keys of their queries. */
export const queryClient = new QueryClient()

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
