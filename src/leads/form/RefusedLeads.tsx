import { useEffect, useEffectEvent } from 'react'
import { useForm } from 'react-final-form'
import { useStore } from 'react-redux'
import { useInFront } from '#/components/navigation/useInFront'
import { type OfflineQueueItem, queueActions } from '#/core/offline/actions'
import { action } from '#/core/requests/requestType'
import type { RootState } from '#/core/store/state'
import type { LeadFormValues } from '#/leads/form/LeadFields'
import { notCreatedText } from '#/leads/prospect'
import { selectRefusedLeads } from '#/leads/selectors'
import { type AlertButton, alert } from '#/platform/alert'

const BUTTONS: readonly AlertButton[] = [
  { text: 'Edit', isPreferred: true },
  { text: 'Later', style: 'cancel' },
  { text: 'Delete', style: 'destructive' },
]

/** The lead that was last put off. */
let putOffId: string | undefined

/** Begins after the one that was put off, so that each gets its turn. */
function inTurn(items: readonly OfflineQueueItem[]) {
  const next = items.findIndex(({ id }) => id === putOffId) + 1
  return [...items.slice(next), ...items.slice(0, next)]
}

/**
 * Asks what to do with each lead that was refused after its form had been closed, until the user puts one off.
 * "Edit" fills it into the form around this component.
 */
export function RefusedLeads({ onEdit }: { onEdit: (item: OfflineQueueItem) => void }) {
  const store = useStore<RootState>()
  const form = useForm<LeadFormValues>()
  const { answerInFront } = useInFront()

  const ask = useEffectEvent(async () => {
    for (const item of inTurn(selectRefusedLeads(store.getState()))) {
      const lead = item.params as LeadFormValues
      const question = alert.show({ title: notCreatedText(lead), buttons: BUTTONS })
      const pressed = await answerInFront(question)
      if (pressed === undefined) return
      const chosen = BUTTONS[pressed ?? 1]?.text
      if (chosen === 'Delete') {
        store.dispatch(action(queueActions.REMOVE_FROM_QUEUE, { item }))
        continue
      }
      if (chosen === 'Later') {
        putOffId = item.id
        return
      }
      onEdit(item)
      // As initial values, they would be replaced once the recruiter's profile has loaded.
      form.batch(() => {
        for (const [name, value] of Object.entries(lead))
          form.change(name as keyof LeadFormValues, value)
      })
      return
    }
  })
  useEffect(() => void ask(), [])
  return null
}
