/*
 * Lists the week groups from the backend, newest first, and opens the page with the QR code of the
 * one that is pressed. The list is read again as the page gains and loses focus. Rows appear from
 * whatever data there is, while LoadState below them reports on the loading itself. The
 * introduction on top waits for its picture and does not hold up the list.
 */
import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { ScrollView, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { Padding } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { ListItem } from '#/components/lists/ListItem'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { BmtWeekVideo } from '#/components/media/BmtWeekVideo'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { queryLoad } from '#/core/queries/queryLoad'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { ordersOptions } from '#/flights/orders/ordersOptions'
import { useWeekGroups } from '#/flights/orders/queries'
import type { WeekGroup } from '#/flights/orders/records'
import { useCoinsPhoto } from '#/flights/orders/useCoinsPhoto'
import {
  BMTIntro,
  BMTIntroText,
  BMTIntroVideo,
  BMTOverviewContainer,
} from '#/flights/search/introParts'

/**
 * Group "A" of year 24 reads "A (24)". The same text serves as row title, as tie-breaker in
 * sorting and as heading of the next page.
 */
const nameOf = ({ weekGroup, weekGroupYear }: WeekGroup) => `${weekGroup} (${weekGroupYear})`

/**
 * Subtracting a from b puts the later time first: for a at 2000 ms and b at 5000 ms the result is
 * 3000, so b leads. A missing or unreadable time counts as 0 and sorts behind any later one. Equal
 * times give 0, which is falsy, so the name decides.
 */
const newestFirst = (a: WeekGroup, b: WeekGroup) =>
  (Date.parse(b.createdAt ?? '') || 0) - (Date.parse(a.createdAt ?? '') || 0) ||
  nameOf(a).localeCompare(nameOf(b))

/** The week groups whose code an instructor can show to graduates. */
export function ShareOrdersPage() {
  const dispatch = useDispatch()
  const photo = useCoinsPhoto()
  const query = useWeekGroups()
  const { data: groups = [], refetch } = query
  useFocusEffect(
    useCallback(() => {
      // Runs on focus and, being returned as the cleanup, once more on blur or unmount. With
      // `cancelRefetch: false` it joins a request already under way, such as the first load,
      // instead of starting that over.
      const read = () => void refetch({ cancelRefetch: false })
      read()
      return read
    }, [refetch]),
  )
  // Sorting works on a copy, because `sort` reorders in place and would change the array held in
  // the query cache. The `sort` field of a group is its id: it is the React key here and becomes
  // the content of the QR code.
  return (
    <WeekGroupList contentContainerStyle={Padding.bottom.l}>
      {photo ? (
        <BMTOverviewContainer>
          <BMTIntroVideo>
            <BmtWeekVideo image={photo} textOverlay="Share Orders" />
          </BMTIntroVideo>
          <BMTIntro>
            <BMTIntroText>
              Select a week group to find and share QR with your graduates for order retrieval.
            </BMTIntroText>
          </BMTIntro>
        </BMTOverviewContainer>
      ) : null}
      <ListHeading>
        <Heading scale="s">Week Groups</Heading>
      </ListHeading>
      {[...groups].sort(newestFirst).map((group) => (
        <View key={group.sort}>
          <ListItem
            primary={{ title: nameOf(group) }}
            onPress={() =>
              dispatch(
                navigate(NAV_ROUTES.SHARE_WEEK_GROUP_PAGE, {
                  weekGroupName: nameOf(group),
                  selectedWeekGroup: group.sort,
                }),
              )
            }
          />
          <ListItemDivider />
        </View>
      ))}
      <LoadState load={queryLoad(query)} what="week groups" empty={null} />
    </WeekGroupList>
  )
}

ShareOrdersPage.navigationOptions = ordersOptions('SHARE ORDERS')

const WeekGroupList = styled(ScrollView, (palette) => ({
  flex: 1,
  backgroundColor: palette.background.level0,
}))

/**
 * Takes its colour from the light palette directly, the one that ordersOptions sets for these
 * pages.
 */
const ListHeading = styled(View, {
  paddingHorizontal: Spacing.m,
  paddingVertical: Spacing.s,
  backgroundColor: LightPalette.background.level1,
})
