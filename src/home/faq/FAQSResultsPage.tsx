/*
 * Lists the questions of the category whose id the route gives, under a count of them. The
 * questions come from the store, where the success of `INIT_FAQ_CATEGORY` puts them; until then
 * the list is empty and the load state takes its place. Pressing a row opens the answer, and
 * passes the whole list and the category's name along with it.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { lightNavigationOptions } from '#/components/navigation/options'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { counted } from '#/core/utils/format'
import { Spacing } from '#/design/tokens'
import { FAQRow } from '#/home/faq/FAQRow'
import { faqActions, isSameId, selectSelectedFAQCategory } from '#/home/faq/slice'
import { useOpenFaq } from '#/home/faq/useOpenFaq'

/** The questions of a category. */
export function FAQSResultsPage({
  route,
  navigation,
}: ScreenProps<typeof NAV_ROUTES.FAQS_RESULTS_PAGE>) {
  const id = route.params?.id
  const selected = useSelector(selectSelectedFAQCategory)
  // Until this category is loaded, the store holds another one.
  const category = isSameId(selected?.id, id) ? selected : undefined
  // The blank name makes the title "FAQ |  " while the category is absent, the same text that
  // `navigationOptions` starts with, so the header doesn't change until the real name is known.
  const { faqs = [], name = ' ' } = category ?? {}
  const load = useLoad(category, request(faqActions.INIT_FAQ_CATEGORY, { id }))
  const openFaq = useOpenFaq(faqs, name)
  // Runs again when the name changes, since the page opens with an id only and learns the name
  // from the loaded category.
  useEffect(() => navigation.setOptions({ title: `FAQ | ${name}` }), [navigation, name])

  return (
    <CategoriesFlatList
      data={faqs}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <FAQRow title={item.question} onPress={() => openFaq(item)} />}
      ItemSeparatorComponent={ListItemDivider}
      ListHeaderComponent={
        category?.faqs && (
          <Heading scale="s" tone="default" style={styles.count}>
            {counted(faqs.length, 'result')}
          </Heading>
        )
      }
      ListEmptyComponent={<LoadState load={load} what="questions" />}
    />
  )
}

FAQSResultsPage.navigationOptions = {
  title: 'FAQ |  ',
  ...lightNavigationOptions,
}

const styles = StyleSheet.create({ count: { padding: Spacing.m } })
