/*
 * Swaps the tab's body between search results and a fixed list of two cards. The search hook
 * decides: while it reports a search, its remaining values go straight to the results component,
 * and otherwise the cards are drawn from a constant array, with nothing fetched here. Pressing a
 * card's button calls that entry's `open` to build a navigation action, which the card then
 * dispatches.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { CareerGuideHeaderContainer } from '#/careers/browse/CareerCategoryList'
import { CareerSearchResults } from '#/careers/browse/CareerSearchResults'
import { halvaneCareers } from '#/careers/routes'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { ListItemDivider } from '#/components/lists/listParts'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { Halvane } from '#/design/icons/Halvane'
import type { IconComponent } from '#/design/icons/icon'
import { Valdren } from '#/design/icons/Valdren'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { ThemeProvider } from '#/design/theme'
import { BorderRadius, IconSizes, Spacing } from '#/design/tokens'
import { VNA_TYPES } from '#/home/search/records'
import { useSearchResults } from '#/home/search/useSearchResults'

/**
 * Describes one card. The whole entry is spread into the card as props, so a field added here
 * arrives there too.
 */
interface ComponentCareers {
  title: string
  description: string
  Icon: IconComponent
  /**
   * Returns the navigation action without dispatching it. The entries live outside React, where no
   * hook can supply `dispatch`, so the card has to do that part.
   */
  open: () => ReturnType<typeof navigate>
}

/**
 * The titles double as list keys, so they must stay distinct.
 */
const components: readonly ComponentCareers[] = [
  {
    title: 'Valdren Careers',
    description: 'Choose from over 200 career opportunities.',
    Icon: Valdren,
    open: () => navigate(NAV_ROUTES.VD_CAREERS_PAGE),
  },
  {
    title: 'Halvane Careers',
    description: 'Explore careers in aerospace, technology and engineering.',
    Icon: Halvane,
    open: () => navigate(NAV_ROUTES.CAREER_CATEGORIES_PAGE, halvaneCareers),
  },
]

/** The careers of the service and of its sister service, or those that were searched for. */
export function CareersTab() {
  // `found` is whatever the hook returns besides `searching`, handed on untouched; its shape has
  // to match the props of the results component.
  const { searching, ...found } = useSearchResults(VNA_TYPES.VDR_CAREER)
  return searching ? <CareerSearchResults {...found} /> : <ComponentCareersList />
}

/**
 * The light palette covers the list as a whole, while the heading and the cards each set the dark
 * one again for their contrast texts.
 */
const ComponentCareersList = () => (
  <ThemeProvider palette={LightPalette}>
    <CategoriesFlatList
      data={components}
      keyExtractor={({ title }) => title}
      renderItem={({ item }) => <ComponentCareersCard {...item} />}
      ItemSeparatorComponent={ListItemDivider}
      keyboardDismissMode="on-drag"
      ListHeaderComponent={
        <CareerGuideHeaderContainer>
          <ThemeProvider palette={DarkPalette}>
            <DetailHeading source={pictures.careerGuide} containerHeight={120}>
              <Text weight="heading" tone="contrast" scale="xl">
                Careers
              </Text>
            </DetailHeading>
          </ThemeProvider>
        </CareerGuideHeaderContainer>
      }
    />
  </ThemeProvider>
)

function ComponentCareersCard({ title, description, Icon, open }: ComponentCareers) {
  const dispatch = useDispatch()
  // Both buttons read "Learn More", so the spoken label adds the title, as in "Learn More, Halvane
  // Careers", to tell them apart.
  return (
    <ThemeProvider palette={DarkPalette}>
      <View style={styles.card}>
        <Icon size={IconSizes.xl} tone="contrast" />
        <Text scale="l" tone="contrast">
          {title}
        </Text>
        <Text tone="contrast" style={styles.description}>
          {description}
        </Text>
        <Button
          variant="secondary"
          accessibilityLabel={`Learn More, ${title}`}
          style={styles.button}
          onPress={() => dispatch(open())}
        >
          Learn More
        </Button>
      </View>
    </ThemeProvider>
  )
}

/**
 * The top and bottom padding take precedence over the general `padding`. The button's margin adds
 * to the card's gap, which leaves twice `Spacing.m` above it.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: Spacing.m,
    margin: Spacing.m,
    padding: Spacing.m,
    paddingTop: Spacing.l,
    paddingBottom: Spacing.xl,
    borderRadius: BorderRadius,
    backgroundColor: DarkPalette.background.level0,
  },
  description: { textAlign: 'center' },
  button: { marginTop: Spacing.m },
})
