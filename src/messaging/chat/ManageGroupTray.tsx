import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { CloseButton } from '#/components/dialogs/CloseButton'
import { ListItem } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { SettingsPanel } from '#/components/panels/SettingsPanel'
import {
  EmptyStateText,
  TrayCloseButton,
  TrayHeader,
  TrayHeaderTitle,
} from '#/components/panels/trayParts'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { Confirm } from '#/design/icons/Confirm'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { NoMembers } from '#/messaging/chat/NoMembers'
import { useOpenChat } from '#/messaging/chat/useOpenChat'
import { type MemberChange, messageActions } from '#/messaging/requests'
import { groupNameOf, selectChatTitle, selectChatUsers } from '#/messaging/selectors'
import { Avatar } from '#/profile/Avatar'
import { fullName } from '#/profile/fullName'
import { getConnectionId } from '#/recruiters/connections/messagingRule'
import type { Connection } from '#/recruiters/connections/records'
import { getAtpConnections, getNonAtpConnections } from '#/recruiters/connections/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['MANAGE_GROUP_TRAY']>

/** The changes to make, by user id; undefined for a person who was put back. */
type Changes = { readonly [userId: string]: MemberChange | undefined }

/** Adds connections to a group and removes them, all at once. */
export function ManageGroupTray({ route, navigation }: PageProps) {
  const { chatId } = route.params
  const dispatch = useDispatch()
  const isOpen = useOpenChat(chatId)
  const members = useSelector(selectChatUsers)
  // Until the members are there, everybody would be offered as a new one.
  const isLoaded = isOpen && Object.keys(members).length > 0
  const recruits = useSelector(getAtpConnections)
  const others = useSelector(getNonAtpConnections)
  const { title } = useSelector(selectChatTitle)
  const [updateUsers, setUpdateUsers] = useState<Changes>({})
  const isChanged = Object.values(updateUsers).some(Boolean)

  const toggleUserInGroup = (userId: string) => {
    const change = members[userId] ? 'REMOVE_CHATROOM_MEMBER' : 'ADD_CHATROOM_MEMBER'
    setUpdateUsers({ ...updateUsers, [userId]: updateUsers[userId] ? undefined : change })
  }
  const updateGroup = () => {
    dispatch(request(messageActions.UPDATE_GROUP, { chatId, updateUsers }))
    setUpdateUsers({})
  }

  return (
    <SettingsPanel
      open
      header={
        <TrayHeader>
          <TrayHeaderTitle>
            <Heading scale="l">Manage Group</Heading>
            <Text
              weight="heading"
              tone="nonessential"
              accessibilityLabel="Chat Name"
              style={styles.capitals}
            >
              {isOpen && title ? groupNameOf(title) : ''}
            </Text>
          </TrayHeaderTitle>
          <TrayCloseButton>
            <CloseButton
              size={IconSizes.m}
              color={LightPalette.text.contrast}
              accessibilityLabel="Close Manage Group Panel"
              onPress={() => navigation.goBack()}
            />
          </TrayCloseButton>
          <Heading scale="s" style={styles.list}>
            My Connections
          </Heading>
          <Text scale="s" tone="nonessential" accessibilityLabel="Add or remove members">
            Add or remove members.
          </Text>
        </TrayHeader>
      }
      footerStyle={{}}
      footer={
        <SubmitButton
          accessibilityLabel="Apply Changes Button"
          disabled={!isChanged}
          onPress={updateGroup}
        >
          Apply Changes
        </SubmitButton>
      }
    >
      <PrimaryFlatList
        level={0}
        data={isLoaded ? [...recruits, ...others] : []}
        keyExtractor={({ id, sort }) => id + sort}
        renderItem={({ item }) => {
          const userId = getConnectionId(item)
          const isMember = Boolean(members[userId])
          return (
            <PersonRow
              connection={item}
              isMember={isMember}
              isSelected={isMember !== Boolean(updateUsers[userId])}
              onPress={() => toggleUserInGroup(userId)}
            />
          )
        }}
        ItemSeparatorComponent={ListItemDivider}
        ListEmptyComponent={
          isLoaded ? (
            <EmptyStateText>You Have No Connections</EmptyStateText>
          ) : (
            <NoMembers isOpen={isOpen} />
          )
        }
      />
    </SettingsPanel>
  )
}

ManageGroupTray.navigationOptions = {
  headerShown: false,
  palette: LightPalette,
  darkStatusBarContent: true,
}

type PersonRowProps = {
  connection: Connection
  isMember: boolean
  isSelected: boolean
  onPress: () => void
}

const PersonRow = ({ connection: { profile }, isMember, isSelected, onPress }: PersonRowProps) => (
  <ListItem
    icon={<Avatar profile={profile} />}
    primary={{
      title: fullName(profile),
      detail: isMember ? 'Already in this group' : undefined,
    }}
    secondary={{
      detailIcon: isSelected ? (
        <Confirm size={20} tone="action" accessibilityLabel="Selected" />
      ) : undefined,
    }}
    aria-pressed={isSelected}
    accessibilityState={{ selected: isSelected }}
    showActionIcon={false}
    onPress={onPress}
  />
)

const styles = StyleSheet.create({
  capitals: { textTransform: 'uppercase', textAlign: 'center' },
  list: { marginTop: Spacing.m },
})
