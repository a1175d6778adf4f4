/*
 * Shows the found questions while a search is on, and the categories otherwise. A found question
 * opens its answer directly, with the other results listed below it. A category leads to its
 * sub-categories or straight to its questions. Both views sit in the dark palette.
 */
import { useDispatch, useSelector } from 'react-redux'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { FindEvents } from '#/design/icons/FindEvents'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { FAQRow } from '#/home/faq/FAQRow'
import { faqActions, selectSortedFAQCategories } from '#/home/faq/slice'
import { useOpenFaq } from '#/home/faq/useOpenFaq'
import { VNA_TYPES } from '#/home/search/records'
import { SearchResults } from '#/home/search/SearchResults'
import { useSearchResults } from '#/home/search/useSearchResults'

/** Categories of questions, or the questions that were searched for. */
export function FaqTab() {
  const dispatch = useDispatch()
  const categories = useSelector(selectSortedFAQCategories)
  // The saga ends without a fetch when the store already holds categories to show, so asking again
  // when the tab is reopened costs no call to the service.
  const load = useLoad(categories, request(faqActions.FETCH_FAQ_CATEGORIES))
  // `searching` picks the view below, and everything else is passed on to `SearchResults` as its
  // props.
  const { searching, ...found } = useSearchResults(VNA_TYPES.FAQ, { keepsFilling: true })
  // Results come without a common category, so this fixed name takes the place of one: the answer
  // page's title becomes "FAQ | Search Results".
  const openFaq = useOpenFaq(found.results, 'Search Results')

  return (
    <ThemeProvider palette={DarkPalette}>
      {searching ? (
        <SearchResults
          {...found}
          what="FAQs"
          renderRow={(result) => <FAQRow title={result.question} onPress={() => openFaq(result)} />}
        />
      ) : (
        <CategoriesFlatList
          keyboardDismissMode="on-drag"
          data={categories}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: { id, name, childCategories } }) => {
            // Without sub-categories there is nothing between the category and its questions.
            const page = childCategories?.length
              ? NAV_ROUTES.FAQS_PAGE
              : NAV_ROUTES.FAQS_RESULTS_PAGE
            // Either page gets the id alone and finds the category by it: the first among the
            // stored categories, the second through a request of its own.
            return <FAQRow title={name} onPress={() => dispatch(navigate(page, { id }))} />
          }}
          ItemSeparatorComponent={ListItemDivider}
          ListEmptyComponent={
            <LoadState
              load={load}
              what="FAQs"
              empty={<EmptyResults icon={<FindEvents size={140} />} header="No FAQs Found" />}
            />
          }
        />
      )}
    </ThemeProvider>
  )
}
