/*
 * Puts swipeable rows and two kinds of list into the gallery. `Units` keeps the last press as a
 * text and hands its setter to the rows, so a press on a row and one on its delete button both
 * show below them. The list examples share one set of props over the same data.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'

import { IconButton } from '#/components/base/IconButton'
import { Text } from '#/components/base/Text'
import { CategoriesFlatList } from '#/components/lists/CategoriesFlatList'
import { ListItem } from '#/components/lists/ListItem'
import { ListItemDivider } from '#/components/lists/listParts'
import { PrimaryListWithLoader } from '#/components/lists/PrimaryListWithLoader'
import { SwipeableListItem, type SwipeableRow } from '#/components/lists/SwipeableListItem'
import { TrashCan } from '#/design/icons/TrashCan'
import { LightPalette } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { IconSizes } from '#/design/tokens'
import type { Examples } from './examples.ts'

/**
 * The names double as React keys and as list keys, so they must differ.
 */
const units = ['1st Air Wing', '2nd Air Wing', '3rd Air Wing'].map((name) => ({ name }))

function UnitRow({ name, onPress }: { name: string; onPress: (what: string) => void }) {
  const row = useRef<SwipeableRow>(null)
  const { negative } = useTheme().background
  return (
    <SwipeableListItem
      ref={row}
      containerStyle={{ backgroundColor: negative }}
      renderRightActions={() => (
        <IconButton
          variant="ghost"
          accessibilityLabel="Delete Unit"
          onPress={() => {
            // Only reports: the row stays in the list, so it has to be closed here. `row.current`
            // is null while the item isn't mounted, hence the `?.`.
            onPress(`delete ${name}`)
            row.current?.close()
          }}
          style={{ flexDirection: 'column', width: 64 }}
        >
          <TrashCan size={IconSizes.m} color={LightPalette.background.level0} />
          <Text scale="xs" weight="bold" tone="utility">
            Delete
          </Text>
        </IconButton>
      )}
    >
      <ListItem primary={{ title: name, detail: 'A unit' }} onPress={() => onPress(name)} />
    </SwipeableListItem>
  )
}

function Units() {
  const [pressed, setPressed] = useState('nothing')
  return (
    <View>
      {units.map(({ name }) => (
        <View key={name}>
          <UnitRow name={name} onPress={setPressed} />
          <ListItemDivider />
        </View>
      ))}
      <Text>{`Pressed: ${pressed}`}</Text>
    </View>
  )
}

/**
 * Lives outside the components, so both lists get the same functions at each render.
 */
const list = {
  style: { height: 240 },
  data: units,
  keyExtractor: ({ name }: { name: string }) => name,
  ItemSeparatorComponent: ListItemDivider,
  renderItem: ({ item }: { item: { name: string } }) => <ListItem primary={{ title: item.name }} />,
}

export const swipes: Examples = {
  SwipeableListItem: Units,
  CategoriesFlatList: () => <CategoriesFlatList {...list} />,
  // `isLoading` stays true, so the example keeps its loading state, and a reload that is asked for
  // does nothing.
  PrimaryListWithLoader: () => (
    <PrimaryListWithLoader {...list} isLoading onUserRequestedReload={() => undefined} />
  ),
}
