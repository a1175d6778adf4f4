import type { CalendarEvent } from '#/platform/calendar'
import type { NetworkType } from '#/platform/network'
import type { PermissionName, PermissionStatus } from '#/platform/permissions'

/** Calls of the app to the device, as tests read them. */
type PhoneCall =
  | { kind: 'share'; message: string; title?: string; dialogTitle?: string }
  | { kind: 'open'; url: string; where: 'browser' | 'system' }
  | { kind: 'calendar'; action: 'create'; event: CalendarEvent }
  | { kind: 'save'; name: string }
  | { kind: 'vibrate' }
  | { kind: 'sound'; name: string; action: 'play' | 'stop' }
  | { kind: 'awake'; on: boolean }
  | { kind: 'orientation'; value: 'all' | 'portrait' }
  | { kind: 'ask'; permission: PermissionName }

/** How the phone behaves. What is not set is as the browser has it. */
interface PhoneSettings {
  network?: NetworkType
  app?: 'active' | 'background'
  permissions?: Partial<Record<PermissionName, PermissionStatus>>
  biometrics?: 'accept' | 'refuse' | 'none'
  location?: { lat: number; lng: number }
  share?: 'shared' | 'dismissed' | 'fails'
  /** The height of the keyboard, 0 when it is hidden. */
  keyboard?: number
  orientation?: 'portrait' | 'landscape'
  /** The file that the next picker returns. */
  pick?: { name: string; type: string; url: string }
}

export interface PushContent {
  title?: string
  body?: string
  data?: Record<string, unknown>
}

/** What happens to the phone. */
export type PhoneEvent =
  | { kind: 'set'; settings: PhoneSettings }
  | { kind: 'link'; url: string }
  | { kind: 'push'; content: PushContent; tapped: boolean; isAppOpen: boolean }
  | { kind: 'scan'; text: string }

/** The side of the phone that the app's own code sees. */
export interface SimulatedPhone {
  /** False where people use the app itself: what a browser lacks is then missing, not simulated. */
  isThere: boolean
  settings: Readonly<PhoneSettings>
  set(changes: PhoneSettings): void
  record(call: PhoneCall): void
  watch(listener: (event: PhoneEvent) => void): () => void
}

const memoryKey = 'phone'
const log: PhoneCall[] = []
const listeners = new Set<(event: PhoneEvent) => void>()
// Kept for the tab, so that it also holds from the first line of the next start.
const settings: PhoneSettings = JSON.parse(sessionStorage.getItem(memoryKey) ?? '{}')

const happen = (event: PhoneEvent) => {
  for (const listener of [...listeners]) listener(event)
}

const set = (changes: PhoneSettings) => {
  const permissions = { ...settings.permissions, ...changes.permissions }
  Object.assign(settings, changes, { permissions })
  sessionStorage.setItem(memoryKey, JSON.stringify(settings))
  happen({ kind: 'set', settings: changes })
}

export const simulatedPhone: SimulatedPhone = {
  isThere: true,
  settings,
  set,
  record: (call) => void log.push(call),
  watch(listener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}

const { fetch } = window

// Without a network no service answers, while files on the phone and the app's own code stay.
window.fetch = async (input, init) => {
  const { protocol, pathname } = new URL(
    input instanceof Request ? input.url : input,
    location.href,
  )
  const isFar = protocol.startsWith('http') && !pathname.endsWith('.bundle')
  if (isFar && settings.network === 'none') throw new TypeError('Failed to fetch')
  return fetch(input, init)
}

/** A link and a tapped notification bring the app back into view. */
const show = () => {
  if (settings.app === 'background') set({ app: 'active' })
}

/** The side that people at the console and tests hold. */
const phone = {
  log,
  set,
  openLink(url: string) {
    show()
    happen({ kind: 'link', url })
  },
  push(content: PushContent, tapped = false) {
    const isAppOpen = settings.app !== 'background'
    if (tapped) show()
    happen({ kind: 'push', content, tapped, isAppOpen })
  },
  scan: (text: string) => happen({ kind: 'scan', text }),
}

declare global {
  interface Window {
    phone?: typeof phone
  }
}

window.phone = phone
