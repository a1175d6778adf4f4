import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { ListItemDivider } from '#/components/lists/listParts'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { FAQRow } from '#/home/faq/FAQRow'
import { faqActions } from '#/home/faq/requests'
import { selectSortedFAQCategories } from '#/home/faq/selectors'

/** What a category of questions is divided into. */
export function FAQsPage({ route, navigation }: ScreenProps<typeof NAV_ROUTES.FAQS_PAGE>) {
  const dispatch = useDispatch()
  const categories = useSelector(selectSortedFAQCategories)
  const category = categories.find(({ id }) => id === route.params?.id)
  // A recommendation may open this page before the tab has loaded the categories.
  useEffect(() => {
    dispatch(request(faqActions.FETCH_FAQ_CATEGORIES))
  }, [dispatch])
  const title = category ? `FAQ | ${category.name}` : 'FAQ'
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
    />
  )
}

FAQsPage.navigationOptions = { title: 'FAQ' }
