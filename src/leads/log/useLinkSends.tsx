import { useDispatch } from 'react-redux'
import type { SheetAction } from '#/components/sheets/showActionSheet'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { nothing } from '#/core/http/schemas'
import { useBackend } from '#/core/queries/backend'
import { request } from '#/core/requests/request'
import { Mail } from '#/design/icons/Mail'
import { calculateReferralAge } from '#/leads/prospect'
import type { LeadItem } from '#/leads/records'
import { alert } from '#/platform/alert'

const LINKS = {
  training: { path: '/lead/RX2P', event: ACTION.RX2P_SENT, name: 'RX2P' },
  prescreening: { path: '/lead/prescreening', event: ACTION.PRESCREEN_SENT, name: 'prescreen' },
} as const

/** From this age on a lead may be prescreened. */
const PRESCREENING_AGE = 17

/** Has the backend mail links to a lead, and calls `onSent` afterwards. */
export function useLinkSends(onSent: () => void) {
  const dispatch = useDispatch()
  const backend = useBackend()

  async function send({ path, event, name }: (typeof LINKS)[keyof typeof LINKS], lead: LeadItem) {
    const value = { label: lead.id }
    dispatch(
      request(analyticsActions.LOG_EVENT, { category: CATEGORY.LEADS, action: event, value }),
    )
    try {
      await backend.post(nothing, path, { id: lead.id })
    } catch {
      await alert.show({
        title: 'Error',
        message: `The ${name} link failed to send to ${lead.email || 'this lead'}. Please check your connection, refresh the page, and try again.`,
        buttons: [{ text: 'ok' }],
      })
      return
    }
    onSent()
  }

  return (lead: LeadItem, now: number): SheetAction[] => {
    const entry = (status: string | undefined, title: string, link: keyof typeof LINKS) => ({
      title: `${status === 'NOT_SENT' ? 'Send' : 'Resend'} ${title}`,
      icon: <Mail />,
      action: () => void send(LINKS[link], lead),
    })
    const mayPrescreen = (calculateReferralAge(lead, now) ?? 0) >= PRESCREENING_AGE
    return [
      entry(lead.rx2pStatus, 'RX2P Training', 'training'),
      ...(mayPrescreen ? [entry(lead.prescreeningStatus, 'Prescreen', 'prescreening')] : []),
    ]
  }
}
