import { useState } from 'react'
import { LiveText } from '#/components/base/LiveText'
import { type DisplayMessage, senderName } from '#/messaging/chat/chatMessages'
import type { ChatRow } from '#/messaging/chat/chatRows'

/** Reads what others write while the chat is open; `rows` are the loaded ones, the newest first. */
export function ArrivedMessages({
  rows,
  ownId,
}: {
  rows: readonly ChatRow[]
  ownId: string | null
}) {
  const received = rows.filter(
    (row): row is DisplayMessage => 'record' in row && row.record.userId !== ownId,
  )
  const newest = received[0]?.time ?? 0
  const [arrived, setArrived] = useState({ until: newest, text: '' })
  if (newest > arrived.until) {
    const fresh = received.filter(({ time }) => time > arrived.until).reverse()
    const texts = fresh.map(
      (message) => `${senderName(message)}: ${message.record.message || 'Attachment'}`,
    )
    setArrived({ until: newest, text: texts.join('\n') })
  }
  return <LiveText hidden>{arrived.text}</LiveText>
}
