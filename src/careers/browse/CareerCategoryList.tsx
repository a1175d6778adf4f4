/*
 * Lists the career categories under a picture with the caller's heading, and opens a category's
 * page by its slug. The rows come from the store, while the hook that loads them supplies only the
 * load state. Palettes are nested: the list is dark, the header has a light background, and the
 * prompt in it switches back to the light palette.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { useCareerCategories } from '#/careers/browse/useCareerCategories'
import { selectSortedCareerCategories } from '#/careers/selectors'
import { Button } from '#/components/base/Button'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { DetailHeading } from '#/components/layout/DetailHeading'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { ListItem } from '#/components/lists/ListItem'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { pictures } from '#/design/pictures'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { isATPSelector } from '#/profile/selectors'

interface CareerCategoryListProps {
  /** Over the picture above the list. */
  heading: ReactNode
}

/** The service's careers by category. */
export function CareerCategoryList({ heading }: CareerCategoryListProps) {
  const dispatch = useDispatch()
  // This state is shown only as the list's empty component. Categories that are already in the
  // store therefore stay visible whatever the load is doing, and the header with its heading is
  // there even while there are no rows.
  const load = useCareerCategories()
  return (
    <ThemeProvider palette={DarkPalette}>
      <CategoriesFlatList
        data={useSelector(selectSortedCareerCategories)}
        keyExtractor={({ slug }) => slug}
        keyboardDismissMode="on-drag"
        renderItem={({ item: { slug, title } }) => (
          <ListItem
            primary={{ title }}
            onPress={() =>
              dispatch(navigate(NAV_ROUTES.CAREERS_BY_CATEGORY_PAGE, { category: slug }))
            }
          />
        )}
        ItemSeparatorComponent={ListItemDivider}
        ListHeaderComponent={
          <CareerGuideHeaderContainer>
            <DetailHeading source={pictures.careerGuide} containerHeight={120}>
              {heading}
            </DetailHeading>
            <CareerGuidePrompt />
          </CareerGuideHeaderContainer>
        }
        ListEmptyComponent={<LoadState load={load} what="careers" />}
      />
    </ThemeProvider>
  )
}

/** Members who wait for training have careers of their own. */
function CareerGuidePrompt() {
  const dispatch = useDispatch()
  // Both hooks of this component have run by the time it returns null, so their order stays the
  // same when the selector's answer changes between renders.
  if (!useSelector(isATPSelector)) return null
  // The header is rendered inside the list's dark provider. Without this inner provider the text
  // and the button would take dark-palette colours on the light background of the header
  // container.
  return (
    <ThemeProvider palette={LightPalette}>
      <CareerGuidePanel>
        <PromptText
          accessibilityLabel="Opportunities Text"
          scale="l"
          weight="heading"
          tone="contrast"
        >
          Find the opportunities that best suit your skill set.
        </PromptText>
        <Button
          accessibilityLabel="Career Guide Button"
          onPress={() => dispatch(navigate(NAV_ROUTES.CAREER_GUIDE))}
        >
          Career Guide
        </Button>
      </CareerGuidePanel>
    </ThemeProvider>
  )
}

/** Has the light palette, whichever the list below it has. */
export const CareerGuideHeaderContainer = styled(View, {
  backgroundColor: LightPalette.background.level0,
})

/**
 * The larger bottom padding comes after the general one and replaces it on that side only.
 */
const CareerGuidePanel = styled(View, {
  alignItems: 'center',
  gap: Spacing.m,
  padding: Spacing.m,
  paddingBottom: Spacing.xl,
})

const PromptText = styled(Text, { textAlign: 'center' })
