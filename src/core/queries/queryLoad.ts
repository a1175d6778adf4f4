import { isNothing, type Load } from '#/core/requests/useLoad'

interface Query {
  data: unknown
  isFetching: boolean
  isError: boolean
  refetch: () => unknown
}

/** What `useLoad` returns, for data from the query cache, which loads again by itself. */
export function queryLoad({ data, isFetching, isError, refetch }: Query): Load {
  return {
    state: !isNothing(data) ? 'loaded' : isFetching ? 'loading' : isError ? 'failed' : 'empty',
    isLoading: isFetching,
    reload: () => void refetch(),
  }
}
