/*
 * Shows the careers of the category whose slug is in the route, a page at a time. The outer
 * component finds the category's record, which needs the loaded categories; the inner one then
 * requests that category's careers and reads them from the store. Both steps have their own load
 * state, and both end in the same "No Careers" view when nothing is found.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { useCareerCategories } from '#/careers/browse/useCareerCategories'
import { CareerCard } from '#/careers/CareerCard'
import type { CareerCategoryRecord } from '#/careers/records'
import { careersActions } from '#/careers/requests'
import {
  selectCareerCategoryBySlug,
  selectCareersByCategory,
  selectCareersCountBySubcategory,
  selectIsLoadingCareersByCategory,
} from '#/careers/selectors'
import { Button } from '#/components/base/Button'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useRefresh } from '#/components/lists/useRefresh'
import { goBack, navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import type { RootState } from '#/core/store/state'
import { UtilityExplore } from '#/design/icons/UtilityExplore'
import { Spacing } from '#/design/tokens'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CAREERS_BY_CATEGORY_PAGE']>

/** Reads the store with one of the selectors that are made by key. */
const useKeyed = <T,>(selectors: Readonly<Record<string, (state: RootState) => T>>, key: string) =>
  useSelector(selectors[key] as (state: RootState) => T)

/** The careers of one category. */
export function CareersPage({ route, navigation }: PageProps) {
  const slug = route.params?.category ?? ''
  // Undefined until the categories are in the store, and it stays so for a slug that none of them
  // has.
  const category = useKeyed(selectCareerCategoryBySlug, slug)
  const categories = useCareerCategories()
  const title = `Careers | ${category?.title ?? '...'}`
  // Set in an effect because it updates the navigator, which must not happen during render. The
  // title reads "Careers | ..." until the category is known, then for example "Careers |
  // Aviation".
  useEffect(() => navigation.setOptions({ title }), [navigation, title])
  // A stored category is enough to go on, whatever the state of the load. Only when the categories
  // are loaded and the slug is still unknown is the page sure that there is nothing to show.
  if (category) return <Category category={category} />
  return categories.state === 'loaded' ? (
    <NoCareers />
  ) : (
    <LoadState load={categories} what="careers" empty={<NoCareers />} />
  )
}

CareersPage.navigationOptions = { title: 'Careers | ...' }

/**
 * A component of its own, so that its hooks run only with a category at hand and the request is
 * never built without one.
 */
function Category({ category }: { category: CareerCategoryRecord }) {
  const dispatch = useDispatch()
  const { slug } = category
  const careers = useKeyed(selectCareersByCategory, slug)
  // Compared with the number of loaded careers to decide on the "More" button: with a count of 3
  // it shows while 2 are loaded and goes once all 3 are. A missing count is taken as 0, which
  // hides it.
  const count = useKeyed(selectCareersCountBySubcategory, slug)
  const isLoading = useSelector(selectIsLoadingCareersByCategory)
  const { SEARCH_CAREERS_BY_CATEGORY } = careersActions
  // "init" asks for the first page and starts the category's list over. The request in loadMore
  // leaves it out and so continues with the next page.
  const load = useLoad(
    careers,
    request(SEARCH_CAREERS_BY_CATEGORY, { category, init: true }, noLoadingOverlay),
    { refresh: 'onOpenOnly' },
  )
  const refresh = useRefresh(load)
  const loadMore = () =>
    dispatch(request(SEARCH_CAREERS_BY_CATEGORY, { category }, noLoadingOverlay))

  if (load.state !== 'loaded') return <LoadState load={load} what="careers" empty={<NoCareers />} />
  return (
    <CategoriesFlatList
      data={careers}
      keyExtractor={(career) => career.slug}
      contentContainerStyle={styles.cards}
      refreshControl={<ThemedRefreshControl darkBackground {...refresh} />}
      renderItem={({ item }) => (
        <CareerCard
          accessibilityLabel="Career Category Button"
          career={item}
          onPress={() => {
            // A career without a title keeps its card, but pressing it does nothing.
            if (item.title) dispatch(navigate(NAV_ROUTES.CAREER_PAGE, { slug: item.slug }))
          }}
        />
      )}
      ListFooterComponent={
        (count ?? 0) > careers.length ? (
          <View style={styles.more}>
            <Button variant="secondary" loading={isLoading} onPress={loadMore}>
              More
            </Button>
          </View>
        ) : undefined
      }
    />
  )
}

/**
 * Serves both an unknown category and one without careers, so it offers the way back instead of
 * another try.
 */
function NoCareers() {
  const dispatch = useDispatch()
  return (
    <EmptyResults
      icon={<UtilityExplore size={120} />}
      header="No Careers"
      subHeader="No careers for this category were found."
    >
      <Button onPress={() => dispatch(goBack())}>Go Back</Button>
    </EmptyResults>
  )
}

const styles = StyleSheet.create({
  cards: { gap: Spacing.m, padding: Spacing.s },
  more: { padding: Spacing.m },
})
