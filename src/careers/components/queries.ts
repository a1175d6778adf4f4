/*
 * Loads filters and careers page by page through one shared infinite query. The two exported hooks
 * differ in schema, cache key, filters and page size; the shared part joins the pages into rows
 * and prepares them both as a load state and as list props.
 */
import { careerFilter, careerListing, pagination } from '#/careers/components/records'
import { useListPages } from '#/components/lists/useListPages'
import { newCms } from '#/core/cms/content'
import { DAY } from '#/core/dates/dates'
import { listOf, recordOf, type Schema } from '#/core/http/schemas'
import type { Query } from '#/core/http/url'
import { getPublic } from '#/core/queries/backend'
import { type QueryKey, useInfiniteQuery } from '#/core/queries/queries'
import { queryLoad } from '#/core/queries/queryLoad'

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
  // The key must name whatever the filters depend on, or two different selections would share
  // their cached rows.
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
    // Page 1 of 3 leads to 2; page 3 of 3 gives undefined, which ends the paging. An empty
    // collection with a page count of 0 stops at once too.
    getNextPageParam: ({ meta: { pagination: last } }) =>
      last.page < last.pageCount ? last.page + 1 : undefined,
    staleTime: DAY,
  })
  const { data, hasNextPage } = pages
  // Covers the first page as well as later ones.
  const isLoading = pages.isLoading || pages.isFetchingNextPage
  // Stays an empty array until the first page arrives, so the row count is 0 and not undefined.
  const rows = data?.pages.flatMap((page) => page.data) ?? []
  const paging = useListPages({
    loadNextPage: () => void pages.fetchNextPage(),
    hasMore: hasNextPage,
    isLoading,
    rowCount: rows.length,
  })
  /** `list` holds props for the list that shows the rows. */
  return { isLoading, load: queryLoad({ ...pages, data: rows }), list: { data: rows, ...paging } }
}

export const useCareerFilters = (component: string, type = 'category') =>
  usePages(
    careerFilter,
    ['career-filters', component, type],
    'career-filters',
    { 'filters[component][$eq]': component, 'filters[type][$eq]': type },
    CATEGORIES_PER_PAGE,
  )

/**
 * Without a category the key says "all", which keeps the unfiltered list apart from the filtered
 * ones.
 */
export const useCareers = (component: string, category?: string) =>
  usePages(
    careerListing,
    ['careers', component, category ?? 'all'],
    'careers',
    { 'filters[component][$eq]': component, 'filters[categories][$contains]': category },
    CAREERS_PER_PAGE,
  )
