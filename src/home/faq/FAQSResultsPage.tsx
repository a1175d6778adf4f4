import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { MedLoader } from '#/components/lists/EmptyResults'
import { ListItemDivider } from '#/components/lists/listParts'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { FAQRow } from '#/home/faq/FAQRow'
import { faqActions } from '#/home/faq/requests'
import { selectIsLoadingFAQCategory, selectSelectedFAQCategory } from '#/home/faq/selectors'
import { useOpenFaq } from '#/home/faq/useOpenFaq'

/** The questions of a category. */
export function FAQSResultsPage({
  route,
  navigation,
}: ScreenProps<typeof NAV_ROUTES.FAQS_RESULTS_PAGE>) {
  const dispatch = useDispatch()
  const { faqs, name = ' ' } = useSelector(selectSelectedFAQCategory) ?? {}
  const openFaq = useOpenFaq(faqs ?? [], name)
  const isLoading = useSelector(selectIsLoadingFAQCategory)
  const id = route.params?.id
  useEffect(() => {
    if (id !== undefined) dispatch(request(faqActions.INIT_FAQ_CATEGORY, { id }))
  }, [dispatch, id])
  useEffect(() => navigation.setOptions({ title: `FAQ | ${name}` }), [navigation, name])

  return (
    <ThemeProvider palette={LightPalette}>
      <CategoriesFlatList
        data={faqs ?? []}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <FAQRow title={item.question} onPress={() => openFaq(item)} />}
        ItemSeparatorComponent={ListItemDivider}
        ListHeaderComponent={
          <>
            {isLoading && <MedLoader />}
            {faqs && (
              <Heading scale="s" tone="default" style={styles.count}>
                {`${faqs.length} results`}
              </Heading>
            )}
          </>
        }
      />
    </ThemeProvider>
  )
}

FAQSResultsPage.navigationOptions = { title: 'FAQ |  ', headerPalette: LightPalette }

const styles = StyleSheet.create({ count: { padding: Spacing.m } })
