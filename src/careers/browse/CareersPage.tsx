import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { CareerCard } from '#/careers/CareerCard'
import { careersActions } from '#/careers/requests'
import {
  selectCareerCategoryBySlug,
  selectCareersByCategory,
  selectCareersCountBySubcategory,
  selectIsLoadingCareersByCategory,
} from '#/careers/selectors'
import { Button } from '#/components/base/Button'
import { Spinner } from '#/components/base/Spinner'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { goBack, navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { whenIdle } from '#/core/utils/whenIdle'
import { UtilityExplore } from '#/design/icons/UtilityExplore'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['CAREERS_BY_CATEGORY_PAGE']>

/** The careers of one category. */
export function CareersPage({ route, navigation }: PageProps) {
  const slug = route.params?.category ?? ''
  const dispatch = useDispatch()
  const { category, careers, count, isLoading } = useCategory(slug)
  const [hasRequested, setHasRequested] = useState(false)
  const hasMore = (count ?? 0) > careers.length

  function load(init: boolean) {
    const meta = { globalLoad: careers.length === 0 }
    dispatch(request(careersActions.SEARCH_CAREERS_BY_CATEGORY, { category, init }, meta))
  }

  useEffect(() => {
    dispatch(request(careersActions.FETCH_CAREER_CATEGORIES, undefined, noLoadingOverlay))
  }, [dispatch])
  useEffect(() => {
    navigation.setOptions({ title: `Careers | ${category?.title ?? '...'}` })
    if (!category) return
    // The answer would disturb the screen's opening animation.
    return whenIdle(() => {
      const search = careersActions.SEARCH_CAREERS_BY_CATEGORY
      dispatch(request(search, { category, init: true }, noLoadingOverlay))
      setHasRequested(true)
    })
  }, [dispatch, navigation, category])

  if (!hasRequested && careers.length === 0)
    return <Spinner size="large" color={DarkPalette.text.contrast} style={styles.spinner} />
  if (!isLoading && careers.length === 0)
    return (
      <EmptyResults
        icon={<UtilityExplore size={120} />}
        header="No Careers"
        subHeader="No careers for this category were found."
      >
        <Button onPress={() => dispatch(goBack())}>Go Back</Button>
      </EmptyResults>
    )
  return (
    <CategoriesFlatList
      data={careers}
      keyExtractor={(career) => career.slug}
      contentContainerStyle={styles.cards}
      refreshControl={
        <ThemedRefreshControl darkBackground refreshing={isLoading} onRefresh={() => load(true)} />
      }
      renderItem={({ item }) => (
        <CareerCard
          accessibilityLabel={`Career Category Button, ${item.title}`}
          career={item}
          onPress={() => {
            if (item.title) dispatch(navigate(NAV_ROUTES.CAREER_PAGE, { slug: item.slug }))
          }}
        />
      )}
      ListFooterComponent={
        hasMore ? (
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

CareersPage.navigationOptions = { title: 'Careers | ...' }

function useCategory(slug: string) {
  const select = <T,>(selectors: Readonly<Record<string, (state: RootState) => T>>) =>
    selectors[slug] as (state: RootState) => T
  return {
    category: useSelector(select(selectCareerCategoryBySlug)),
    careers: useSelector(select(selectCareersByCategory)),
    count: useSelector(select(selectCareersCountBySubcategory)),
    isLoading: useSelector(selectIsLoadingCareersByCategory),
  }
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  cards: { gap: Spacing.m, padding: Spacing.s },
  more: { padding: Spacing.m },
})
