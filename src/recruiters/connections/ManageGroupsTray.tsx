/*
 * Lets the user mark group chatrooms for one person and send all the marks in a single request.
 * The page opens it by setting the person and the flag in the store; the marks live in a form that
 * starts anew at each opening. Closing only resets the flag, and applying sends the marks first.
 * Without a provider the context's default function does nothing.
 */
import { createContext, useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Heading } from '#/components/base/Heading'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { CloseButton } from '#/components/dialogs/CloseButton'
import { useFormValues } from '#/components/form/Form'
import { type FormContentProps, VNForm } from '#/components/form/VNForm'
import { ListItem } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { MANAGE_GROUPS_PANEL_OPEN, SettingsPanel } from '#/components/panels/SettingsPanel'
import { setTrayOpen } from '#/components/panels/tray'
import { TrayCloseButton, TrayHeader, TrayHeaderTitle } from '#/components/panels/trayParts'
import { request } from '#/core/requests/request'
import type { RootState } from '#/core/store/state'
import { Confirm } from '#/design/icons/Confirm'
import { LightPalette } from '#/design/palettes'
import { IconSizes, Spacing } from '#/design/tokens'
import { type GroupMarks, messageActions } from '#/messaging/requests'
import { selectLoggedInUsersGroupChatrooms } from '#/messaging/selectors'
import { Avatar } from '#/profile/Avatar'
import { fullName } from '#/profile/fullName'
import type { User } from '#/profile/records'
import { selectPersonData } from '#/profile/selectors'

/** Opens the tray of the page around it for a person. */
export const ManageGroups = createContext<(person: User) => void>(() => undefined)

/**
 * Both come from the page. The tray changes neither directly: it closes by a dispatch, which comes
 * back as a new value of open.
 */
interface TrayProps {
  open: boolean
  /** Null until it has been opened. */
  person: User | null
}

/** Puts a connection into the user's groups, or takes them out, all at once. */
export function ManageGroupsTray(props: TrayProps) {
  // The content is a component of its own, since its hooks, useFormValues among them, have to run
  // inside the form.
  return (
    <VNForm<GroupMarks> ignoreUnsavedChanges render={(form) => <Tray {...props} {...form} />} />
  )
}

function Tray({ open, person, form, dirty }: TrayProps & FormContentProps<GroupMarks>) {
  const dispatch = useDispatch()
  // The rows are the logged-in user's groups, not the person's; the person's chatrooms only decide
  // which rows say so.
  const groups = useSelector(selectLoggedInUsersGroupChatrooms)
  // Until the person's chatrooms are in the store the default applies, and no group is shown as
  // joined.
  const { chatrooms = [] } = useSelector((state: RootState) =>
    selectPersonData(state, person?.id ?? ''),
  )
  // Membership affects only the line of text under a group's name. The tick stands for a mark, so
  // a group that the person is in starts without one.
  const joined = new Set(chatrooms.map(({ id }) => id))
  // Keyed by the group's id. A first tap stores the group itself, a second one null, and both the
  // tick and the pressed state follow from whether the value is truthy.
  const marks = useFormValues<GroupMarks>()

  // Marks that were made for one person must not count for the next.
  useEffect(() => {
    // Runs on opening, not on closing or on a change of person, which is enough because the page
    // sets the person before it opens the tray. The form must remain the same object while the
    // tray is open, or the marks would be cleared midway.
    if (open) form.restart({})
  }, [open, form])

  const close = () => dispatch(setTrayOpen(MANAGE_GROUPS_PANEL_OPEN, false))
  // Closes without waiting for the answer, so the outcome of the request is not shown in the tray.
  // Without a person nothing is sent, but the tray still closes.
  const apply = () => {
    if (person) dispatch(request(messageActions.UPDATE_USERS_GROUPS, { userId: person.id, marks }))
    close()
  }
  // The marks are not part of the list's data, so extraData passes them along to tell the list
  // that its rows depend on them. The button stays disabled until the form has changed.
  return (
    <SettingsPanel
      open={open}
      onClose={close}
      header={
        <TrayHeader>
          <TrayHeaderTitle>
            <Heading scale="l" style={styles.title}>
              Add or Remove Groups
            </Heading>
            <Text weight="heading" tone="nonessential" style={styles.title}>
              {fullName(person)}
            </Text>
          </TrayHeaderTitle>
          <TrayCloseButton>
            <CloseButton
              size={IconSizes.m}
              color={LightPalette.text.contrast}
              accessibilityLabel="Close Manage Groups Panel"
              onPress={close}
            />
          </TrayCloseButton>
          <Heading scale="s" style={styles.list}>
            Group Messages
          </Heading>
        </TrayHeader>
      }
      footerStyle={{}}
      footer={
        <SubmitButton disabled={!dirty} onPress={apply}>
          Apply Changes
        </SubmitButton>
      }
    >
      <PrimaryFlatList
        level={0}
        data={groups}
        extraData={marks}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ListItem
            icon={<Avatar group={item} />}
            primary={{
              title: item.name,
              detail: joined.has(item.id) ? 'Already in this group' : undefined,
            }}
            secondary={{
              detailIcon: marks[item.id] ? (
                <Confirm size={20} tone="action" accessibilityLabel="Selected" />
              ) : undefined,
            }}
            aria-pressed={Boolean(marks[item.id])}
            accessibilityState={{ selected: Boolean(marks[item.id]) }}
            showActionIcon={false}
            onPress={() => form.change(item.id, marks[item.id] ? null : item)}
          />
        )}
        ItemSeparatorComponent={ListItemDivider}
      />
    </SettingsPanel>
  )
}

const styles = StyleSheet.create({
  title: { textTransform: 'uppercase', textAlign: 'center' },
  list: { marginTop: Spacing.m },
})
