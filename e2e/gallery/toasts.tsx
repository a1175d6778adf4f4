import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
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
  const [next, setNext] = useState(count)
  const [items, setItems] = useState(() =>
    Array.from({ length: count }, (_, i) =>
      toast(i, kinds[i % kinds.length] ?? 'action'),
    ).reverse(),
  )
  function add() {
    setItems([toast(next, kinds[next % kinds.length] ?? 'action'), ...items])
    setNext(next + 1)
  }
  return (
    <View style={{ height: 320 }}>
      <Column>
        <Button onPress={add}>Add a toast</Button>
      </Column>
      <Notifications
        items={items}
        onPress={({ key }) => setItems(items.filter((item) => item.key !== key))}
      />
    </View>
  )
}

export const toasts: Examples = {
  'Notifications, one': () => <Deck count={1} />,
  'Notifications, a full deck': () => <Deck count={10} />,
}
