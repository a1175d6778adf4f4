/*
 * Shows list rows in their many forms, from single rows with icons, badges and descriptions to a
 * list of 5,000. Rows records the last press in its state and prints it, so a press can be checked
 * by eye; the other examples take presses and do nothing with them. The sample data is built once
 * at module level and shared, which keeps its identity the same from render to render.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Text } from '#/components/base/Text'
import { ListItem } from '#/components/lists/ListItem'
import {
  ListItemDivider,
  ListItemSectionDivider,
  UnreadIndicator,
} from '#/components/lists/listParts'
import { Label, LabelText, LabelTextContainer, MapItem } from '#/components/lists/MapItem'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { ThumbnailListItem } from '#/components/lists/ThumbnailListItem'
import { AddToGroup } from '#/design/icons/AddToGroup'
import { GroupChat } from '#/design/icons/GroupChat'
import { Message } from '#/design/icons/Message'
import { Play } from '#/design/icons/Play'
import { User } from '#/design/icons/User'
import { UtilityExternalLink } from '#/design/icons/UtilityExternalLink'
import type { Examples } from './examples.ts'
import { picture } from './layout.tsx'

/**
 * Shared by a row in Rows and by every row of the long list, so a change here shows in both.
 */
const actions = {
  title: 'Ann Lee',
  actions: [
    { title: 'Send a message', icon: <Message /> },
    { title: 'Manage groups', icon: <AddToGroup /> },
  ],
}

/**
 * Each pressable row writes its own label to `pressed`, and the last line prints it. The row
 * called "Both buttons" has both `actions` and `onPress`, so the printed text tells whether a
 * press reached the row itself. The "Set in" row has no handler and can't change the text.
 */
function Rows() {
  const [pressed, setPressed] = useState('nothing')
  return (
    <View>
      <ListItem
        icon={<User />}
        primary={{ title: 'Ann Lee', detail: 'Waiting for basic training' }}
        onPress={() => setPressed('Ann Lee')}
      />
      <ListItemDivider />
      <ListItem
        icon={<User />}
        primary={{ title: 'Both buttons', detail: 'Recruiter', secondaryDetail: 'Columbus, Ohio' }}
        secondary={{ title: '12', detail: 'points' }}
        actions={actions}
        onPress={() => setPressed('Both buttons')}
      />
      <ListItemDivider />
      <ListItem icon={<GroupChat />} badgeCount={2} onPress={() => setPressed('Unread')}>
        Unread messages in a group with a very long name
      </ListItem>
      <ListItemDivider />
      <ListItem
        background="level1"
        primary={{
          title: 'Set in',
          detail: 'With an icon',
          detailIcon: <UnreadIndicator />,
          tab: true,
        }}
        description="A description that stands below the row and takes the width that it needs."
      />
      <ListItemSectionDivider />
      <ListItem
        primary={{ title: 'No trailing icon' }}
        showActionIcon={false}
        onPress={() => setPressed('No trailing icon')}
      />
      <Text>{`Pressed: ${pressed}`}</Text>
    </View>
  )
}

/**
 * Without `as const` the property would widen to `string`. With it, the spread in MoreRows passes
 * on the literal `level1`, just as the written-out prop does in Rows.
 */
const level1 = { background: 'level1' } as const

/** What a row can hold besides. */
function MoreRows() {
  // The three rows use other forms of the same props: a title that is an element instead of a
  // string, an icon that is a function and receives its size from the row, and a description given
  // as a node. The second title is left at the default number of lines while the third asks for
  // three, so the two can be compared.
  return (
    <View>
      <ListItem
        thumbnail={<Label withBorder style={{ marginLeft: 16, marginRight: 0 }} />}
        primary={{
          title: <Text>An element, drawn as it is</Text>,
          topPadding: true,
          detail: 'Off',
        }}
        secondary={{ detail: 'Today', detailIcon: <UnreadIndicator /> }}
        style={{ paddingRight: 16 }}
      />
      <ListItem
        {...level1}
        badgeCount={1}
        icon={({ size }) => <Message size={size} tone="action" />}
        primary={{
          title: 'A long title is cut off where its line ends, and the rest cannot be read',
        }}
        actionIcon={<UtilityExternalLink size={24} />}
        actionIconLeftSpacing={{ marginLeft: 16 }}
        onPress={() => undefined}
      />
      <ListItem
        primary={{
          title: 'Three lines for a title that is long enough to need them all, and then some more',
          titleLines: 3,
          tone: 'action',
        }}
        noContentIndent
        noActionMargin
        style={{ paddingLeft: 8 }}
        descriptionNode={<Text tone="positive">A node below</Text>}
        onPress={() => undefined}
      />
    </View>
  )
}

/**
 * Built once when the module loads, so the list gets the same `data` array on each render. The ids
 * run from "0" to "4999" and are unique, as `keyExtractor` needs. The list that shows them has a
 * fixed height of 500, which gives it a viewport of its own instead of growing to the length of
 * its content.
 */
const people = Array.from({ length: 5000 }, (_, i) => ({ id: `${i}`, name: `Person ${i}` }))

/**
 * The first two entries are the components above; the others need no state and are written in
 * place.
 */
export const lists: Examples = {
  ListItem: Rows,
  'ListItem, more states': MoreRows,
  // Covers the combinations of picture and overlay: both, the picture alone, and the overlay
  // alone. The last row also has no `onPress`.
  ThumbnailListItem: () => (
    <View>
      <ThumbnailListItem
        image={picture}
        overlay={<Play />}
        primary={{ title: 'What to expect in your first week', detail: '4:12' }}
        onPress={() => undefined}
      />
      <ThumbnailListItem
        image={picture}
        primary={{ title: 'News', detail: 'Today', secondaryDetail: 'By the editors' }}
        onPress={() => undefined}
      />
      <ThumbnailListItem overlay={<Play />} primary={{ title: 'Without a picture' }} />
    </View>
  ),
  // The avatar is passed in as an element, so the caller decides what the label holds. The first
  // puts a letter straight into it; the second sets the letter in a text container next to an icon
  // of size 50. Only the first item has a press handler.
  MapItem: () => (
    <View>
      <MapItem
        onPress={() => undefined}
        mapItemAvatar={
          <Label withBorder>
            <Text weight="heading">A</Text>
          </Label>
        }
      >
        <Text weight="heading">Career fair</Text>
        <Text tone="subtle">2 miles away</Text>
      </MapItem>
      <MapItem
        mapItemAvatar={
          <Label>
            <User size={50} />
            <LabelTextContainer>
              <LabelText color="white">B</LabelText>
            </LabelTextContainer>
          </Label>
        }
      >
        <Text weight="heading">No way on</Text>
      </MapItem>
    </View>
  ),
  'PrimaryFlatList, 5,000 rows': () => (
    <PrimaryFlatList
      style={{ height: 500 }}
      data={people}
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={ListItemDivider}
      renderItem={({ item }) => (
        <ListItem
          icon={<User />}
          primary={{ title: item.name, detail: 'Waiting for basic training' }}
          actions={actions}
          onPress={() => undefined}
        />
      )}
    />
  ),
}
