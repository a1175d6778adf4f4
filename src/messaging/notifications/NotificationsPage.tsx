/*
 * Lists the notifications held in the store in two sections, and lets the user open, select,
 * delete and mark them as read. Rows, header button and list end dispatch requests, and the page
 * redraws from what the selectors then return; only the selection is local state. A long press
 * toggles a row by its `sort`, and the header's action sheet works on that selection. Losing focus
 * clears the selection and sends the unread rows to be marked as read.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { useLineLimit } from '#/components/base/fontScale'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { LoadState } from '#/components/lists/LoadState'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimarySectionList } from '#/components/lists/PrimarySectionList'
import { ThemedRefreshControl } from '#/components/lists/ThemedRefreshControl'
import { useRefresh } from '#/components/lists/useRefresh'
import { actionTypes, showActionSheet } from '#/components/sheets/showActionSheet'
import { formatDate } from '#/core/dates/dates'
import { navigationActions } from '#/core/navigation/requests'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { inBackground, noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { useLocalTime } from '#/core/useNow'
import { CheckedBox } from '#/design/icons/CheckedBox'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import { TrashCan } from '#/design/icons/TrashCan'
import { DarkPalette, LightPalette, withOpacity } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { NotificationIcon } from '#/messaging/notifications/NotificationIcon'
import {
  notificationActions,
  notificationTypes,
  selectNotificationLastKey,
  selectNotifications,
  selectReadNotifications,
  selectUnreadNotifications,
  type UserNotification,
} from '#/messaging/notifications/slice'
import { contextMenu } from '#/platform/contextMenu'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['NOTIFICATIONS_PAGE']>

/** How long a row is held until it is selected, in milliseconds. */
const LONG_PRESS_MS = 200

const loadNewest = request(notificationActions.GET_NOTIFICATIONS, { initial: true }, inBackground)

/** What the user was notified of, the unread part first. Leaving the page marks all of it as read. */
export function NotificationsPage({ navigation }: PageProps) {
  const dispatch = useDispatch()
  const all = useSelector(selectNotifications)
  const unread = useSelector(selectUnreadNotifications)
  const read = useSelector(selectReadNotifications)
  const hasNextPage = useSelector(selectNotificationLastKey) !== ''
  // The poll alone would leave the page empty for half a minute.
  const load = useLoad(all, loadNewest, { refresh: 'onFocus' })
  // Holds `sort` values, as these are what the delete request takes. The array is replaced on a
  // change, never altered in place.
  const [selectedNotificationSorts, setSelected] = useState<readonly string[]>([])

  const loadNextPage = () => {
    dispatch(request(notificationActions.GET_NOTIFICATIONS, { initial: false }, noLoadingOverlay))
  }
  // The header button is set only when `navigation` changes, so its handler has to be an effect
  // event to see the current list and selection. Once the sheet is open, its actions keep the
  // values of the moment it was opened.
  const openActions = useEffectEvent(() => {
    const actions = [
      {
        title: 'Select All',
        icon: <CheckedBox />,
        // Takes the read and unread notifications that are held, but not those on pages that were
        // never loaded.
        action: () => setSelected(all.map(({ sort }) => sort)),
      },
      {
        title: 'Delete Selected',
        icon: <TrashCan />,
        type: actionTypes.DESTRUCTIVE,
        // The selection is readonly and the payload is a mutable array, hence the copy. With
        // nothing selected the request is still dispatched with an empty list, for which the saga
        // sends nothing.
        action: () => {
          const chosen = { notificationSorts: [...selectedNotificationSorts] }
          dispatch(request(notificationActions.DELETE_NOTIFICATIONS, chosen))
        },
      },
    ]
    void showActionSheet({ actions })
  })
  // Reads `unread` as of the latest render, so notifications that arrived after the page was
  // opened are included. Those already read are left out of the request.
  const leave = useEffectEvent(() => {
    setSelected([])
    const sorts = { notificationSorts: unread.map(({ sort }) => sort) }
    dispatch(request(notificationActions.MARK_NOTIFICATIONS_AS_READ, sorts, inBackground))
  })

  // Depends on `navigation` alone, so the button and the listener are not set again on each
  // render. `addListener` returns its unsubscribe function, which React runs as the cleanup;
  // without the `return`, an old listener would go on calling `leave`.
  useEffect(() => {
    navigation.setOptions({ headerRight: () => <ActionsButton onPress={() => openActions()} /> })
    return navigation.addListener('blur', () => leave())
  }, [navigation])

  // Adds a `sort` that is not selected and removes one that is: with a and b selected, toggling a
  // leaves b, and toggling it again gives b, a.
  const toggle = (sort: string) =>
    setSelected(
      selectedNotificationSorts.includes(sort)
        ? selectedNotificationSorts.filter((one) => one !== sort)
        : [...selectedNotificationSorts, sort],
    )
  // An empty part is dropped, so no heading stands above nothing. With no unread and three read
  // notifications one section remains; with neither, the array is empty and the list can show its
  // empty component.
  const sections = [
    { title: 'New Notifications', data: unread },
    { title: 'Other Notifications', data: read },
  ].filter(({ data }) => data.length > 0)
  // Selecting a row changes nothing in `sections`, so `extraData` passes the selection on as the
  // prop by which React Native lists learn of such changes. The key joins `id` and `sort`, which
  // keeps rows apart when they share an `id`.
  return (
    <PrimarySectionList
      level={sections.length ? 1 : 0}
      sections={sections}
      keyExtractor={({ id, sort }) => `${id}_${sort}`}
      extraData={selectedNotificationSorts}
      renderItem={({ item }) => (
        <NotificationRow
          notification={item}
          isSelected={selectedNotificationSorts.includes(item.sort)}
          onLongPress={() => toggle(item.sort)}
        />
      )}
      renderSectionHeader={({ section }) => (
        <View style={styles.sectionHeader}>
          <Heading scale="m">{section.title}</Heading>
        </View>
      )}
      ItemSeparatorComponent={ListItemDivider}
      refreshControl={<ThemedRefreshControl {...useRefresh(load)} />}
      // An empty list is at its end: the request would cancel the first load.
      onEndReached={hasNextPage ? loadNextPage : undefined}
      contentContainerStyle={styles.list}
      ListEmptyComponent={
        <LoadState load={load} what="notifications" loading={null} empty={<NoNotifications />} />
      }
    />
  )
}

NotificationsPage.navigationOptions = {
  title: 'Notifications',
  // Rendering nothing here leaves the left side of the header without a button.
  headerLeft: () => null,
  palette: LightPalette,
}

const ActionsButton = ({ onPress }: { onPress: () => void }) => (
  <CornerButton accessibilityLabel="Notification Actions" onPress={onPress}>
    <HorizontalEllipses size={IconSizes.m} color={DarkPalette.text.default} />
  </CornerButton>
)

/**
 * Stands in the middle of the page because `styles.list` lets the content grow to the full height
 * and `styles.empty` fills it.
 */
const NoNotifications = () => (
  <View style={styles.empty}>
    <Text weight="heading" scale="l" tone="contrast" style={styles.centred}>
      You Have No Notifications
    </Text>
    <Text weight="heading" tone="contrast" style={styles.centred}>
      Your notifications about Vantor will show up here.
    </Text>
  </View>
)

/**
 * Takes two types out and keeps the rest, so a type added to `notificationTypes` counts as one
 * that opens something unless it is named here too.
 */
const { BULLETIN, UNKNOWN, ...openedTypes } = notificationTypes
/** Notifications of other types open nothing, so their row shows the whole text. */
const typesThatOpen = new Set<unknown>(Object.values(openedTypes))

type NotificationRowProps = {
  notification: UserNotification
  isSelected: boolean
  onLongPress: () => void
}

function NotificationRow({ notification, isSelected, onLongPress }: NotificationRowProps) {
  const lineLimit = useLineLimit()
  const dispatch = useDispatch()
  const { title, message, createdAt, data } = notification
  // A missing or unknown type is not in the set, so its text is shown in full. For the others the
  // title is limited by `lineLimit(1)` and the details by `lineLimit(2)`.
  const isCut = typesThatOpen.has(data?.notificationType)
  const date = useLocalTime(() => formatDate(createdAt, 'MM/dd/yyyy | hh:mm a'))
  // Does nothing without data, as there would be nothing to navigate by. The type is not checked
  // here: a press on a Bulletin that has data is dispatched like the others.
  const open = () => {
    if (!data) return
    const opened = { notification }
    dispatch(request(navigationActions.HANDLE_NOTIFICATION_NAVIGATION, opened))
  }
  // `filter(Boolean)` drops a missing title or message, which would otherwise leave a stray space
  // in the label. `contextMenu` gets the same handler as the long press, so both toggle the
  // selection.
  return (
    <Pressable
      accessibilityRole="button"
      // The texts inside are labelled by what they are, not by what they say.
      accessibilityLabel={[title, message, date].filter(Boolean).join(' ')}
      aria-pressed={isSelected}
      accessibilityState={{ selected: isSelected }}
      delayLongPress={LONG_PRESS_MS}
      onPress={open}
      onLongPress={onLongPress}
      {...contextMenu(onLongPress)}
      style={({ pressed }) => [
        styles.row,
        isSelected && styles.selected,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.icon}>
        <NotificationIcon type={data?.notificationType} />
      </View>
      <View style={styles.texts}>
        <Text
          weight="heading"
          numberOfLines={isCut ? lineLimit(1) : undefined}
          accessibilityLabel="Notification Title"
          style={styles.capitals}
        >
          {title}
        </Text>
        <Text
          scale="s"
          tone="subtle"
          numberOfLines={isCut ? lineLimit(2) : undefined}
          accessibilityLabel="Notification Details"
        >
          {message}
        </Text>
        <Text scale="s" tone="subtle" accessibilityLabel="Notification Date">
          {date}
        </Text>
      </View>
    </Pressable>
  )
}

const { background } = LightPalette

/**
 * `row` and `selected` both set a background, and the later entry in a style array wins, so
 * `selected` has to follow `row` where the two are combined.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  sectionHeader: {
    paddingVertical: Spacing.s,
    paddingHorizontal: Spacing.m,
    backgroundColor: background.level1,
  },
  row: {
    flexDirection: 'row',
    gap: Spacing.m,
    padding: Spacing.m,
    backgroundColor: background.level0,
  },
  selected: { backgroundColor: withOpacity(background.action, 0.1) },
  pressed: { opacity: 0.5 },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Spacing.xxl,
    height: Spacing.xxl,
    borderRadius: Spacing.l,
    backgroundColor: DarkPalette.background.action,
  },
  texts: { flex: 1, gap: Spacing.xxs },
  capitals: { textTransform: 'uppercase' },
  empty: { flex: 1, justifyContent: 'center', gap: Spacing.s, padding: Spacing.l },
  centred: { textAlign: 'center' },
})
