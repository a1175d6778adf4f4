/*
 * Shows one answer in full and, below it, a row for each other question of the same list.
 * Everything on show comes from the route's params, so the page loads nothing itself. Pressing a
 * row pushes this same page again with the pressed question as `faqData` and the list unchanged,
 * which lets the reader walk through the whole list.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text } from '#/components/base/Text'
import { HtmlText } from '#/components/layout/HtmlText'
import { ListItemDivider } from '#/components/lists/listParts'
import { lightNavigationOptions } from '#/components/navigation/options'
import { push } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { FAQRow } from '#/home/faq/FAQRow'

type Props = ScreenProps<typeof NAV_ROUTES.FAQS_ANSWER_PAGE>

/** An answer, and below it the other questions. */
export function FAQSAnswerPage({ route, navigation }: Props) {
  const dispatch = useDispatch()
  // Without params the page still renders, with no question, an empty answer and no rows.
  const { faqData, categoryFAQs = [], faqSubCategory = '' } = route.params ?? {}
  // The list arrives whole, and the open question is taken out here: of the ids 1, 2 and 3 with 2
  // open, the rows 1 and 3 remain.
  const others = categoryFAQs.filter(({ id }) => id !== faqData?.id)
  return (
    <ScrollView style={styles.page}>
      <View style={styles.answer}>
        <Text scale="l" weight="heading" accessibilityRole="header" style={styles.question}>
          {faqData?.question}
        </Text>
        <HtmlText html={faqData?.answer ?? ''} />
      </View>
      {others.map((other, index) => (
        <View key={other.id} style={styles.other}>
          {index > 0 && <ListItemDivider />}
          <FAQRow
            title={other.question}
            onPress={() => {
              // A double tap would open the answer twice.
              if (!navigation.isFocused()) return
              // Hands on `categoryFAQs` rather than `others`, or the question just read would be
              // missing from the next page's rows.
              const answer = { faqData: other, categoryFAQs, faqSubCategory }
              // Pushes each answer above the last one, so that Back returns to it.
              dispatch(push(NAV_ROUTES.FAQS_ANSWER_PAGE, answer))
            }}
          />
        </View>
      ))}
    </ScrollView>
  )
}

// A function, since the title depends on the params of each opened page.
FAQSAnswerPage.navigationOptions = ({ route }: Props) => ({
  title: `FAQ | ${route.params?.faqSubCategory ?? ''}`,
  ...lightNavigationOptions,
})

const { level0, level1 } = LightPalette.background

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: level1 },
  answer: {
    gap: Spacing.m,
    padding: Spacing.m,
    paddingBottom: Spacing.l,
    marginBottom: Spacing.s,
    backgroundColor: level0,
  },
  question: { textTransform: 'uppercase' },
  other: { backgroundColor: level0 },
})
