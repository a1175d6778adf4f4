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
import type { Examples } from './examples.ts'
import { picture } from './layout.tsx'

const actions = {
  title: 'Ann Lee',
  actions: [
    { title: 'Send a message', icon: <Message /> },
    { title: 'Manage groups', icon: <AddToGroup /> },
  ],
}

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

const people = Array.from({ length: 5000 }, (_, i) => ({ id: `${i}`, name: `Person ${i}` }))

export const lists: Examples = {
  ListItem: Rows,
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
    </View>
  ),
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
