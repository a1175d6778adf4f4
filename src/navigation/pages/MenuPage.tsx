/*
 * Draws the menu by combining two sources: menuOptions decides which options this user gets and in
 * what order, and menuRows supplies the text, icon and target of each. Store state, feature
 * toggles, the orders check and the current time are gathered here and passed in as plain values,
 * so neither helper calls hooks. Pressing a row hands this page's dispatch to the row's own open
 * function.
 */
import { Fragment } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { ListItem } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { lightNoHeaderNavigationOptions } from '#/components/navigation/options'
import { getOffsetLocalDate } from '#/core/dates/dates'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { shareActions } from '#/core/sharing/requests'
import { FEATURES } from '#/core/toggles/slice'
import { useFeatureEnabled } from '#/core/toggles/useFeatureEnabled'
import { useNow } from '#/core/useNow'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { useOrdersCheck } from '#/flights/orders/useOrdersCheck'
import { ReferralButtonGroup } from '#/leads/ReferralButtonGroup'
import { selectUnreadMessagesCount } from '#/messaging/selectors'
import { type MenuOption, menuOptions } from '#/navigation/pages/menuOptions'
import { menuRows } from '#/navigation/pages/menuRows'
import {
  loggedInUserDataSelector,
  loggedInUserSelector,
  selectUserRoles,
} from '#/profile/selectors'
import { getRequestedConnections } from '#/recruiters/connections/selectors'

/** The first screen of the "More" tab. */
export function MenuPage() {
  const { top } = useSafeAreaInsets()
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  // Null becomes undefined because the default of an empty list in menuOptions applies to
  // undefined alone. The same value tells menuRows below whether somebody is signed in, so an
  // empty list of roles still counts as signed in there.
  const roles = useSelector(selectUserRoles) ?? undefined
  const trainingStart = useSelector(loggedInUserDataSelector)?.training?.trainingStartDate
  // Options without an entry here get an undefined badge count. The selectors are hooks, so both
  // must run on each render, whether or not their options are offered.
  const unread: Partial<Record<MenuOption, number>> = {
    MESSAGES: useSelector(selectUnreadMessagesCount),
    CONNECTIONS: useSelector(getRequestedConnections).length,
  }
  const canLinkAccounts = useFeatureEnabled(FEATURES.ACCOUNT_LINKING)
  const includesHalvaneCareers = useFeatureEnabled(FEATURES.INCLUDE_HALVANE_CAREERS)
  const hasOrders = Boolean(useOrdersCheck().data)

  const offered = menuOptions({
    now: useNow(),
    roles,
    trainingStart: trainingStart ? getOffsetLocalDate(trainingStart) : null,
    canLinkAccounts,
    hasOrders,
    includesHalvaneCareers,
  })
  // Holds a row for every option, including those not offered; the list below looks up just the
  // ones it needs.
  const rows = menuRows(user, roles !== undefined)

  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingTop: top }]}>
      {offered.map((option, index) => {
        // Dividers go before each row but the first, so three rows get two and none trails above
        // the footer.
        const { title, detail, icon, open } = rows[option]
        return (
          <Fragment key={option}>
            {index > 0 ? <ListItemDivider /> : null}
            <ListItem
              primary={{ title, titleLines: 0, detail, detailLines: 0 }}
              icon={icon}
              badgeCount={unread[option]}
              onPress={() => open(dispatch)}
            />
          </Fragment>
        )
      })}
      <View style={styles.footer}>
        <ReferralButtonGroup
          theme={LightPalette}
          loggedInUser={user}
          analyticId={NAV_ROUTES.MENU_PAGE}
        />
        <Button
          variant="ghost-bold"
          tone="subtle"
          onPress={() => dispatch(request(shareActions.SHARE_CONTENT, { shareContentType: 'APP' }))}
        >
          Share this App
        </Button>
      </View>
    </ScrollView>
  )
}

MenuPage.navigationOptions = {
  ...lightNoHeaderNavigationOptions,
  palette: LightPalette,
  darkStatusBarContent: true,
}

/**
 * With the content at least as tall as the page, the automatic top margin pushes the footer to the
 * bottom edge. Once the rows fill the page that margin shrinks to nothing and the footer scrolls
 * along after them.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  content: { minHeight: '100%' },
  footer: { marginTop: 'auto', padding: Spacing.m, gap: Spacing.s },
})
