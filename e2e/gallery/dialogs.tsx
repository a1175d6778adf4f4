import { useState } from 'react'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { actionTypes, showActionSheet } from '#/components/lists/showActionSheet'
import { AddToGroup } from '#/design/icons/AddToGroup'
import { Message } from '#/design/icons/Message'
import { TrashCan } from '#/design/icons/TrashCan'
import type { Examples } from './examples.ts'
import { Column } from './layout.tsx'

function Sheets() {
  const [answer, setAnswer] = useState<number>()
  async function ask() {
    setAnswer(
      await showActionSheet({
        title: 'Ann Lee',
        message: 'What would you like to do?',
        actions: [
          { title: 'Send a message', icon: <Message /> },
          { title: 'Manage groups', icon: <AddToGroup /> },
          { title: 'Remove connection', icon: <TrashCan />, type: actionTypes.DESTRUCTIVE },
        ],
      }),
    )
  }
  return (
    <Column>
      <Button onPress={ask}>Open actions</Button>
      <Text>{`Answer: ${answer ?? 'none'}`}</Text>
    </Column>
  )
}

export const dialogs: Examples = { 'Action sheet': Sheets }
