/*
 * Shows notifications of each kind one below another, and as a deck that grows and shrinks. `Deck`
 * owns its items: `add` puts a toast in front, and a press takes out the one with the same key.
 * The samples of each kind get no `onPress`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import { Notifications } from '#/components/toasts/Notifications'
import { NOTIFICATION_TYPES, type NotificationType } from '#/core/common/actions'
import type { Examples } from './examples.ts'
import { Column } from './layout.tsx'

const kinds = Object.values(NOTIFICATION_TYPES)

function toast(number: number, type: NotificationType) {
  const id = `toast-${number}`
  return { id, type, key: `${id}-${type}`, title: `Toast ${number}`, description: 'Press to close' }
}

function Deck({ count }: { count: number }) {
  // Counts on and isn't lowered when toasts are closed, since a number used twice could give two
  // items the same key.
  const [next, setNext] = useState(count)
  // Newest first: a count of 10 gives toasts 9 down to 0, and `next` starts at 10.
  const [items, setItems] = useState(() =>
    Array.from({ length: count }, (_, i) =>
      toast(i, kinds[i % kinds.length] ?? 'action'),
    ).reverse(),
  )
  function add() {
    // The remainder starts over at the first kind after the last.
    setItems([toast(next, kinds[next % kinds.length] ?? 'action'), ...items])
    setNext(next + 1)
  }
  return (
    <View style={{ height: 320 }}>
      <Column>
        <Button onPress={add}>Add a toast</Button>
      </Column>
      <KeyboardAvoider pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <Notifications
          items={items}
          onPress={({ key }) => setItems(items.filter((item) => item.key !== key))}
        />
      </KeyboardAvoider>
    </View>
  )
}

const plain = { id: 'plain', type: 'action', key: 'plain', description: 'Without a title' } as const
/**
 * This title is longer than 9 characters, so its box is 130 high instead of 90; `Toast 0` has 7.
 */
const long = {
  ...toast(9, 'negative'),
  title: 'Error updating leaderboard tasks',
  description: 'Check the network of your phone, then try again: nothing that you entered is lost.',
}

export const toasts: Examples = {
  'Notifications, each kind': () => (
    <View>
      {[...kinds.map((kind, i) => toast(i, kind)), plain, long].map((item) => (
        <View
          key={item.key}
          style={{ height: 'title' in item && item.title.length > 9 ? 130 : 90 }}
        >
          <Notifications items={[item]} />
        </View>
      ))}
    </View>
  ),
  'Notifications, one': () => <Deck count={1} />,
  'Notifications, a full deck': () => <Deck count={10} />,
}
