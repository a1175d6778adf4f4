import { Dimensions } from 'react-native'
import { careerFilter, careerListing, pagination } from '#/careers/components/records'
import { newCms } from '#/core/cms/content'
import { DAY } from '#/core/dates/dates'
import { listOf, recordOf, type Schema } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'
import { getPublic } from '#/core/queries/backend'
import { type QueryKey, useInfiniteQuery } from '#/core/queries/queries'

const CATEGORIES_PER_PAGE = 8
const CAREERS_PER_PAGE = 10

/** The pages of a collection, sorted by title; they are kept for a day. */
function usePages<T>(
  entry: Schema<T>,
  queryKey: QueryKey,
  collection: string,
  filters: Query,
  pageSize: number,
) {
  const pages = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) =>
      getPublic(
        recordOf({ data: listOf(entry), meta: recordOf({ pagination }) }),
        newCms(collection),
        {
          ...filters,
          sort: 'title',
          'pagination[page]': pageParam,
          'pagination[pageSize]': pageSize,
        },
      ),
    initialPageParam: 1,
    getNextPageParam: ({ meta: { pagination: last } }) =>
      last.page < last.pageCount ? last.page + 1 : undefined,
    staleTime: DAY,
  })
  const { data, isLoading, isError, hasNextPage, isFetchingNextPage, fetchNextPage } = pages
  function loadNextPage() {
    // After a failure the spinner goes, which changes the list's height: an endless loop of requests.
    if (hasNextPage && !isFetchingNextPage && !isError) void fetchNextPage()
  }
  return {
    isLoading: isLoading || isFetchingNextPage,
    /** For the list that shows them. */
    list: {
      data: data?.pages.flatMap((page) => page.data) ?? [],
      onEndReached: loadNextPage,
      onEndReachedThreshold: 0.5,
      // `onEndReached` doesn't fire for first rows that leave a tall screen half empty.
      onContentSizeChange(_: number, height: number) {
        if (height < Dimensions.get('window').height) loadNextPage()
      },
    },
  }
}

export const useCareerFilters = (component: string, type = 'category') =>
  usePages(
    careerFilter,
    ['career-filters', component, type],
    'career-filters',
    { 'filters[component][$eq]': component, 'filters[type][$eq]': type },
    CATEGORIES_PER_PAGE,
  )

export const useCareers = (component: string, category?: string) =>
  usePages(
    careerListing,
    ['careers', component, category ?? 'all'],
    'careers',
    { 'filters[component][$eq]': component, 'filters[categories][$contains]': category },
    CAREERS_PER_PAGE,
  )
