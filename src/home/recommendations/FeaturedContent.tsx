import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { SectionDivider } from '#/components/layout/tabParts'
import { LoadingIndicator } from '#/components/lists/LoadingIndicator'
import { Carousel } from '#/components/media/Carousel'
import { request } from '#/core/requests/request'
import { Connections } from '#/design/icons/Connections'
import { ContentBmt } from '#/design/icons/ContentBmt'
import { Edit } from '#/design/icons/Edit'
import { FindRecruiter } from '#/design/icons/FindRecruiter'
import type { IconComponent } from '#/design/icons/icon'
import { Menu } from '#/design/icons/Menu'
import { Messages } from '#/design/icons/Messages'
import { User } from '#/design/icons/User'
import { UtilityExternalLink } from '#/design/icons/UtilityExternalLink'
import { UtilityTime } from '#/design/icons/UtilityTime'
import { DarkPalette } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'
import { LARGE_CARD_HEIGHT, LargeCard } from '#/home/recommendations/LargeCard'
import type { Recommendation } from '#/home/recommendations/records'
import { recommendationsActions } from '#/home/recommendations/requests'
import { ReferralButtonGroup } from '#/leads/ReferralButtonGroup'
import { loggedInUserSelector } from '#/profile/selectors'

const icons = new Map<string | null | undefined, IconComponent>([
  ['ATP', UtilityTime],
  ['BMT', ContentBmt],
  ['CONNECTIONS', Connections],
  ['EDIT', Edit],
  ['LINK', UtilityExternalLink],
  ['MENU', Menu],
  ['MESSAGES', Messages],
  ['RECRUITER', FindRecruiter],
  ['USER', User],
])

/** Recommendations to leaf through. Until there are any, their place is kept free. */
export function FeaturedContent({
  recommendations,
}: {
  recommendations: readonly Recommendation[]
}) {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const { width } = useWindowDimensions()
  return (
    <>
      <Heading style={styles.heading}>Featured</Heading>
      <View style={styles.cards}>
        {recommendations.length > 0 ? (
          <Carousel
            data={recommendations}
            itemWidth={0.9 * width}
            renderItem={({ item }) => (
              <LargeCard
                subhead={item.subhead ?? undefined}
                title={item.name}
                details={item.description ?? undefined}
                image={item.image?.url}
                Icon={icons.get(item.icon) ?? ContentBmt}
                onPress={() => {
                  const target = { route: item.route, params: item.routeOptions }
                  dispatch(request(recommendationsActions.GO_TO_RECOMMENDATION, target))
                }}
              />
            )}
          />
        ) : (
          <LoadingIndicator style={styles.placeholder} />
        )}
      </View>
      <ReferralButtonGroup
        loggedInUser={user}
        title="Help us achieve mission success"
        theme={DarkPalette}
        horizontalPadding={Spacing.m}
        verticalPadding={Spacing.l}
        analyticId="HomePage"
      />
      <SectionDivider />
    </>
  )
}

const styles = StyleSheet.create({
  heading: { padding: Spacing.m, paddingBottom: Spacing.s },
  cards: { paddingBottom: Spacing.m },
  placeholder: {
    height: LARGE_CARD_HEIGHT,
    marginVertical: Spacing.xs,
    marginHorizontal: Spacing.s,
    borderRadius: BorderRadius,
  },
})
