import type { SheetAction } from '#/components/sheets/showActionSheet'
import { openUrl } from '#/core/links/openers'
import { cleanPhoneNumber } from '#/core/utils/format'
import { MobileChat } from '#/design/icons/MobileChat'
import { Phone } from '#/design/icons/Phone'

/** To call and to text somebody; empty without a phone number. */
export function contactActions(phoneNumber: string | null | undefined): SheetAction[] {
  if (!phoneNumber) return []
  const number = cleanPhoneNumber(phoneNumber)
  return [
    { title: 'Call', icon: <Phone />, action: () => openUrl(`tel:${number}`) },
    { title: 'Text', icon: <MobileChat />, action: () => openUrl(`sms:${number}`) },
  ]
}
