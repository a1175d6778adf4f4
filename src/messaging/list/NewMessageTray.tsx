import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { CloseButton } from '#/components/dialogs/CloseButton'
import { HeightenedInput } from '#/components/form/HeightenedInput'
import { MAX_LENGTH } from '#/components/form/limits'
import { ListItem } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { NEW_MESSAGE_PANEL_OPEN, SettingsPanel } from '#/components/panels/SettingsPanel'
import { selectIsTrayOpen, setTrayOpen } from '#/components/panels/tray'
import {
  EmptyStateText,
  NewChatInputWrapper,
  TrayCloseButton,
  TrayHeader,
  TrayHeaderRow,
} from '#/components/panels/trayParts'
import { useSendRequest } from '#/core/requests/useSendRequest'
import type { RootState } from '#/core/store/state'
import { searchFor } from '#/core/utils/textSearch'
import { SendMessage } from '#/design/icons/SendMessage'
import { LightPalette } from '#/design/palettes'
import { FontSizes, IconSizes, LineHeights, Spacing } from '#/design/tokens'
import { TagInput } from '#/messaging/list/TagInput'
import { messageActions, openDirectChat } from '#/messaging/requests'
import { keyboard } from '#/platform/keyboard'
import { Avatar } from '#/profile/Avatar'
import { fullName } from '#/profile/fullName'
import { loggedInUserSelector } from '#/profile/selectors'
import { isStaff } from '#/recruiters/connections/messagingRule'
import type { Connection } from '#/recruiters/connections/records'
import { getApprovedConnections } from '#/recruiters/connections/selectors'

const userIdOf = ({ profile }: Connection) => profile?.id ?? ''

const nothingWritten = { to: [] as readonly Connection[], groupName: '', message: '' }

/** Begins a chat: recruiters write to several people at once, others to one recruiter. */
export function NewMessageTray({ open }: { open: boolean }) {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const sendRequest = useSendRequest()
  const isUserStaff = isStaff(useSelector(loggedInUserSelector))
  const [draft, setDraft] = useState(nothingWritten)
  const [tagInputText, setTagInputText] = useState('')
  const [isSending, setIsSending] = useState(false)
  const { to, groupName, message } = draft
  const timesClosed = useRef(0)

  function change(part: Partial<typeof nothingWritten>) {
    // iPhones correct the last word when the keyboard closes, after a closed tray has been emptied.
    if (open) setDraft({ ...draft, ...part })
  }

  function closeTray() {
    timesClosed.current += 1
    dispatch(setTrayOpen(NEW_MESSAGE_PANEL_OPEN, false))
    setIsSending(false)
    setTagInputText('')
    setDraft(nothingWritten)
    keyboard.dismiss()
  }
  // A change of the bottom tab closes the tray, too.
  const leave = useEffectEvent(() => {
    if (isSending) closeTray()
  })
  useEffect(() => {
    if (!open) leave()
  }, [open])

  function handleClickUser(connection: Connection) {
    if (isUserStaff) {
      setTagInputText('')
      change({ to: [...to, connection] })
      return
    }
    dispatch(openDirectChat(userIdOf(connection)))
  }
  async function submit() {
    keyboard.dismiss()
    const params = { userIds: to.map(userIdOf), groupName: groupName.trim(), message }
    // A tray that has been closed and opened again holds the next message, which a late response must not erase.
    const before = timesClosed.current
    const wasClosed = () => timesClosed.current !== before
    const isWritingNext = () =>
      wasClosed() && selectIsTrayOpen(store.getState(), NEW_MESSAGE_PANEL_OPEN)
    // A press while the response is late would send the message again.
    setIsSending(true)
    const callback = () => {
      if (!wasClosed()) closeTray()
    }
    const request = { params, isWritingNext, callback }
    const { error } = await sendRequest(messageActions.CREATE_NEW_MESSAGE, request)
    if (!wasClosed()) setIsSending(false)
    // What failed comes back, unless the next message is there by now.
    else if (error) setDraft((next) => (next === nothingWritten ? draft : next))
  }
  const canSend = !isSending && to.length > 0 && message.trim() !== ''

  return (
    <SettingsPanel
      open={open}
      onClose={closeTray}
      header={
        <TrayHeader>
          <View style={styles.title}>
            <Heading>New Message</Heading>
          </View>
          <TrayCloseButton>
            <CloseButton
              size={IconSizes.m}
              color={LightPalette.text.contrast}
              accessibilityLabel="Close New Message Panel"
              onPress={closeTray}
            />
          </TrayCloseButton>
          <Row label="To:">
            <TagInput
              tags={to.map((one) => ({ key: userIdOf(one), label: fullName(one.profile) }))}
              onRemove={(id) => change({ to: to.filter((one) => userIdOf(one) !== id) })}
              text={tagInputText}
              onChangeText={setTagInputText}
            />
          </Row>
          {to.length > 1 && (
            <Row label="Group Name:">
              <HeightenedInput
                background="level1"
                accessibilityLabel="Group Name Field"
                placeholder="Enter a Group Name"
                maxLength={MAX_LENGTH.STANDARD}
                value={groupName}
                onChangeText={(text) => change({ groupName: text })}
              />
            </Row>
          )}
          <Heading scale="s" style={styles.connections}>
            Connections
          </Heading>
        </TrayHeader>
      }
      footerStyle={{}}
      footer={
        isUserStaff && (
          <NewChatInputWrapper style={styles.footer}>
            <HeightenedInput
              background="level1"
              accessibilityLabel="First Message"
              placeholder="Send Message"
              multiline
              maxLength={MAX_LENGTH.CHAT_MESSAGES}
              style={styles.message}
              value={message}
              onChangeText={(text) => change({ message: text })}
              rightContent={
                <Touchable
                  accessibilityLabel="Send New Message"
                  disabled={!canSend}
                  style={[styles.send, !canSend && styles.disabled]}
                  onPress={submit}
                >
                  <SendMessage size={16} tone="subtle" />
                </Touchable>
              }
            />
          </NewChatInputWrapper>
        )
      }
    >
      <Candidates
        isUserStaff={isUserStaff}
        picked={to}
        searchText={tagInputText}
        onPick={handleClickUser}
      />
    </SettingsPanel>
  )
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <TrayHeaderRow style={styles.row}>
    <Text weight="heading" scale="s" style={styles.label}>
      {label}
    </Text>
    <View style={styles.field}>{children}</View>
  </TrayHeaderRow>
)

type CandidatesProps = {
  isUserStaff: boolean
  picked: readonly Connection[]
  searchText: string
  onPick: (connection: Connection) => void
}

/** The people who can still be picked, or why there are none. */
function Candidates({ isUserStaff, picked, searchText, onPick }: CandidatesProps) {
  const connections = useSelector(getApprovedConnections)
  const ids = new Set(picked.map(userIdOf))
  const candidates = connections.filter(
    (one) => !ids.has(userIdOf(one)) && (isUserStaff || isStaff(one.profile)),
  )
  const matches = searchFor(searchText)
  const found = candidates.filter(({ profile }) => matches(fullName(profile)))
  if (candidates.length === 0) {
    const missing = connections.length === 0 ? 'Connections' : 'More Connections'
    return (
      <Nobody>
        {isUserStaff
          ? `You Have No ${missing} to Message`
          : 'You Have No Connected Recruiters to Message'}
      </Nobody>
    )
  }
  if (found.length === 0) return <Nobody>{`No Connections Found Matching "${searchText}"`}</Nobody>
  return (
    <PrimaryFlatList
      level={0}
      data={found}
      keyExtractor={({ id, sort }) => id + sort}
      renderItem={({ item }) => (
        <ListItem
          icon={<Avatar profile={item.profile} />}
          primary={{ title: fullName(item.profile) }}
          showActionIcon={false}
          onPress={() => onPick(item)}
        />
      )}
      ItemSeparatorComponent={ListItemDivider}
    />
  )
}

const Nobody = ({ children }: { children: string }) => (
  <EmptyStateText style={styles.nobody}>{children}</EmptyStateText>
)

const styles = StyleSheet.create({
  title: { justifyContent: 'center', minHeight: Spacing.xl, marginBottom: Spacing.s },
  row: { gap: Spacing.s, marginTop: Spacing.s },
  label: { textTransform: 'uppercase' },
  field: { flex: 1 },
  connections: { marginTop: Spacing.m },
  nobody: { marginVertical: Spacing.m, marginHorizontal: Spacing.xl },
  // Clear of the account tab, which is higher than the bar below.
  footer: { padding: Spacing.s, paddingBottom: Spacing.l },
  // Four lines: with more, the keyboard of a small phone would cover the button.
  message: { maxHeight: 4 * FontSizes.m * LineHeights.body + 2 * Spacing.s },
  send: { alignSelf: 'flex-end', paddingVertical: 14, paddingHorizontal: Spacing.s },
  disabled: { opacity: 0.5 },
})
