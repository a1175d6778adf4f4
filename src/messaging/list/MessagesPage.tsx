import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { CornerButton } from '#/components/base/CornerButton'
import { MAX_LENGTH } from '#/components/form/limits'
import { SearchBox } from '#/components/form/SearchBox'
import { SCROLL_BAR } from '#/components/lists/VNSectionList'
import { NEW_MESSAGE_PANEL_OPEN } from '#/components/panels/SettingsPanel'
import { setTrayOpen, usePageTray } from '#/components/panels/tray'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { accessibilityElementsHidden } from '#/core/utils/accessibility'
import { whenIdle } from '#/core/utils/whenIdle'
import { EditMessage } from '#/design/icons/EditMessage'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { NewMessageTray } from '#/messaging/list/NewMessageTray'
import { OpenChatsList } from '#/messaging/list/OpenChatsList'
import { keyboard } from '#/platform/keyboard'
import { atpEngagementActions, atpNavigationEngagementTypes } from '#/training/engagement/requests'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['MESSAGES_PAGE']>

/** The user's chats, and the tray that begins a new one. */
export function MessagesPage({ navigation }: PageProps) {
  const dispatch = useDispatch()
  const [searchText, setSearchText] = useState('')
  const isTrayOpen = usePageTray(NEW_MESSAGE_PANEL_OPEN, navigation)

  useEffect(() => {
    const type = atpNavigationEngagementTypes[NAV_ROUTES.MESSAGES_PAGE]
    whenIdle(() =>
      dispatch(request(atpEngagementActions.LOG_ATP_ACTION, { type }, noLoadingOverlay)),
    )
  }, [dispatch])

  return (
    <View style={styles.page}>
      <View style={styles.list} {...accessibilityElementsHidden(isTrayOpen)}>
        <OpenChatsList
          searchText={searchText}
          searchField={
            <View style={styles.search}>
              <SearchBox
                background="level1"
                accessibilityLabel="Search Messages"
                placeholder="Search Messages"
                maxLength={MAX_LENGTH.LONG}
                selectTextOnFocus
                value={searchText}
                onChange={setSearchText}
              />
            </View>
          }
        />
      </View>
      <NewMessageTray open={isTrayOpen} />
    </View>
  )
}

MessagesPage.navigationOptions = ({ navigation }: PageProps) => ({
  title: 'Messages',
  // The menu also leads here, and back.
  headerLeft: navigation.getState().index > 0 ? undefined : () => null,
  headerRight: () => <NewMessageButton />,
  palette: LightPalette,
})

function NewMessageButton() {
  const dispatch = useDispatch()
  return (
    <CornerButton
      accessibilityLabel="New Message"
      onPress={() => {
        keyboard.dismiss()
        dispatch(setTrayOpen(NEW_MESSAGE_PANEL_OPEN, true))
      }}
    >
      <EditMessage size={IconSizes.m} color={DarkPalette.text.default} />
    </CornerButton>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  list: { flex: 1 },
  search: {
    width: '100%',
    paddingVertical: Spacing.s,
    paddingHorizontal: Spacing.m - SCROLL_BAR,
  },
})
