/*
 * Lists the sub-categories of the category whose id the route gives; pressing one opens the page
 * of its questions. Only the id travels in the params, and the category is looked up among those
 * in the store. While the lookup finds nothing, the list is empty and shows the load state.
 */
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { FAQRow } from '#/home/faq/FAQRow'
import { faqActions, isSameId, selectSortedFAQCategories } from '#/home/faq/slice'

/** The sub-categories of a category of questions. */
export function FAQsPage({ route, navigation }: ScreenProps<typeof NAV_ROUTES.FAQS_PAGE>) {
  const dispatch = useDispatch()
  const categories = useSelector(selectSortedFAQCategories)
  // The selector leaves out categories that hold nothing, so the id of such a category finds no
  // more than one that isn't loaded. An id of "12" finds the category 12.
  const category = categories.find(({ id }) => isSameId(id, route.params?.id))
  // A recommendation may open this page before the tab has loaded the categories.
  const load = useLoad(category, request(faqActions.FETCH_FAQ_CATEGORIES))
  const title = category ? `FAQ | ${category.name}` : 'FAQ'
  // The name is known only once the category is in the store, so the title starts as "FAQ" and is
  // set again when it changes.
  useEffect(() => navigation.setOptions({ title }), [navigation, title])
  return (
    <CategoriesFlatList
      data={category?.childCategories ?? []}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { id, name } }) => (
        <FAQRow
          title={name}
          onPress={() => dispatch(navigate(NAV_ROUTES.FAQS_RESULTS_PAGE, { id }))}
        />
      )}
      ItemSeparatorComponent={ListItemDivider}
      ListEmptyComponent={
        <ThemeProvider palette={LightPalette}>
          <LoadState load={load} what="FAQs" />
        </ThemeProvider>
      }
    />
  )
}

FAQsPage.navigationOptions = { title: 'FAQ' }
