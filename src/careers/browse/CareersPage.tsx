import { useEffect, useState } from 'react'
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
  selectIsLoadingCategories,
} from '#/careers/selectors'
import { Button } from '#/components/base/Button'
import { Spinner } from '#/components/base/Spinner'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useOnReconnect } from '#/core/common/useOnReconnect'
import { goBack, navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { whenIdle } from '#/core/utils/whenIdle'
import { UtilityExplore } from '#/design/icons/UtilityExplore'
import { Spacing } from '#/design/tokens'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CAREERS_BY_CATEGORY_PAGE']>

/** Reads the store with one of the selectors that are made by key. */
const useKeyed = <T,>(selectors: Readonly<Record<string, (state: RootState) => T>>, key: string) =>
  useSelector(selectors[key] as (state: RootState) => T)

/** The careers of one category. */
export function CareersPage({ route, navigation }: PageProps) {
  const slug = route.params?.category ?? ''
  const category = useKeyed(selectCareerCategoryBySlug, slug)
  const isLoading = useSelector(selectIsLoadingCategories)
  const title = `Careers | ${category?.title ?? '...'}`
  useCareerCategories()
  useEffect(() => navigation.setOptions({ title }), [navigation, title])
  return category ? <Category category={category} /> : <NoCareers isLoading={isLoading} />
}

CareersPage.navigationOptions = { title: 'Careers | ...' }

function Category({ category }: { category: CareerCategoryRecord }) {
  const dispatch = useDispatch()
  const { slug } = category
  const careers = useKeyed(selectCareersByCategory, slug)
  const count = useKeyed(selectCareersCountBySubcategory, slug)
  const isLoading = useSelector(selectIsLoadingCareersByCategory)
  const [hasRequested, setHasRequested] = useState(false)

  const load = (init: boolean) =>
    dispatch(
      request(careersActions.SEARCH_CAREERS_BY_CATEGORY, { category, init }, noLoadingOverlay),
    )
  useEffect(() => {
    // The answer would disturb the screen's opening animation.
    whenIdle(() => {
      const search = careersActions.SEARCH_CAREERS_BY_CATEGORY
      dispatch(request(search, { category, init: true }, noLoadingOverlay))
      setHasRequested(true)
    })
  }, [dispatch, category])

  useOnReconnect(() => {
    if (careers.length === 0) load(true)
  })

  if (careers.length === 0) return <NoCareers isLoading={isLoading || !hasRequested} />
  return (
    <CategoriesFlatList
      data={careers}
      keyExtractor={(career) => career.slug}
      contentContainerStyle={styles.cards}
      refreshControl={
        <ThemedRefreshControl
          darkBackground
          refreshing={isLoading}
          onRefresh={() => void load(true)}
        />
      }
      renderItem={({ item }) => (
        <CareerCard
          accessibilityLabel="Career Category Button"
          career={item}
          onPress={() => {
            if (item.title) dispatch(navigate(NAV_ROUTES.CAREER_PAGE, { slug: item.slug }))
          }}
        />
      )}
      ListFooterComponent={
        (count ?? 0) > careers.length ? (
          <View style={styles.more}>
            <Button variant="secondary" loading={isLoading} onPress={() => load(false)}>
              More
            </Button>
          </View>
        ) : undefined
      }
    />
  )
}

function NoCareers({ isLoading }: { isLoading: boolean }) {
  const dispatch = useDispatch()
  if (isLoading) return <Spinner size="large" style={styles.spinner} />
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
  spinner: { flex: 1 },
  cards: { gap: Spacing.m, padding: Spacing.s },
  more: { padding: Spacing.m },
})
