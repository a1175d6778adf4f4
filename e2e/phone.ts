import { expect, type Locator, type Page } from '@playwright/test'

/** One call of a phone capability by the app; the other fields depend on `kind`. */
export interface PhoneEvent {
  kind: string
  [detail: string]: unknown
}

/** The roles to sign in as: `recruiter` signs in as recruiter@demo.test. */
export type Account =
  'general' | 'dep' | 'recruiter' | 'student' | 'manager' | 'instructor' | 'unit' | 'admin'

/** Also somebody without a role of her own: a member's sister. */
type Person = Account | 'grace.reyes'

const PASSWORD = 'Passw0rd!'

export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).click()

/** Where an element ends, in pixels from the top of the screen. */
export async function bottomOf(element: Locator): Promise<number | undefined> {
  const box = await element.boundingBox()
  return box ? Math.round(box.y + box.height) : undefined
}

/** Presses a button that has changed its meaning, once that can't be the second tap of a double tap. */
export async function pressNext(page: Page, name: string) {
  await page.waitForTimeout(600)
  await press(page, name)
}

/** Controls the phone that the page simulates, and reads its log. */
export class Phone {
  private readonly page: Page
  private startsByTap = false

  constructor(page: Page) {
    this.page = page
  }

  /** The calls of phone capabilities, oldest first, of one kind or all. */
  async log(kind?: string): Promise<PhoneEvent[]> {
    const events = await this.page.evaluate(() => {
      const { phone } = globalThis as unknown as { phone: { log: PhoneEvent[] } }
      return phone.log
    })
    return kind ? events.filter((event) => event.kind === kind) : events
  }

  /** Empties the log. */
  forget(): Promise<void> {
    return this.page.evaluate(() => {
      const { phone } = globalThis as unknown as { phone: { log: PhoneEvent[] } }
      phone.log.length = 0
    })
  }

  set(changes: Record<string, unknown>): Promise<void> {
    return this.call('set', changes)
  }

  /** How much of the screen the notch and the system's own bars cover. */
  async setInsets(insets: { top: number; bottom: number }): Promise<void> {
    const session = await this.page.context().newCDPSession(this.page)
    await session.send('Emulation.setSafeAreaInsetsOverride', { insets })
  }

  /** Leaves the app and comes back: it sends its analytics events then, and else every 30 seconds. */
  async leaveBriefly(): Promise<void> {
    await this.set({ app: 'background' })
    await this.set({ app: 'active' })
  }

  /** Leaves the app and comes back when the phone's clock shows `time`. */
  async leaveUntil(time: number): Promise<void> {
    await this.set({ app: 'background' })
    await this.page.clock.setSystemTime(time)
    await this.set({ app: 'active' })
  }

  openLink(url: string): Promise<void> {
    return this.call('openLink', url)
  }

  push(message: Record<string, unknown>, tapped = false): Promise<void> {
    return this.call('push', message, tapped)
  }

  /** Closes the app, and starts it by a tap on a notification. */
  async startByTap(message: Record<string, unknown>): Promise<void> {
    if (!this.startsByTap) await this.page.addInitScript(tapAtStart)
    this.startsByTap = true
    await this.page.evaluate((tap) => sessionStorage.setItem('tap', tap), JSON.stringify(message))
    await this.page.reload()
  }

  scan(text: string): Promise<void> {
    return this.call('scan', text)
  }

  /** Everything that the app stores on the device: plain records, and secrets decrypted. */
  kept(): Promise<{ records: string; secrets: Record<string, string> }> {
    return this.page.evaluate(async () => {
      const database = await new Promise<IDBDatabase>((resolve) => {
        const request = indexedDB.open('vantor')
        request.onsuccess = () => resolve(request.result)
      })
      // In one transaction, since the app may be writing.
      const stores = database.transaction(['records', 'secrets', 'keys'])
      const ask = <T>(name: string, question: (store: IDBObjectStore) => IDBRequest<T>) =>
        new Promise<T>((resolve) => {
          const request = question(stores.objectStore(name))
          request.onsuccess = () => resolve(request.result)
        })
      const [records, names, sealed, key] = await Promise.all([
        ask('records', (store) => store.getAll()),
        ask('secrets', (store) => store.getAllKeys()),
        ask('secrets', (store) => store.getAll()),
        ask('keys', (store) => store.get('secrets')),
      ])
      database.close()
      const secrets: Record<string, string> = {}
      for (const [index, name] of names.map(String).entries()) {
        const additionalData = new TextEncoder().encode(name)
        const { nonce: iv, text } = sealed[index]
        const open = await crypto.subtle.decrypt({ name: 'AES-GCM', iv, additionalData }, key, text)
        secrets[name] = new TextDecoder().decode(open)
      }
      return { records: [...records, JSON.stringify(localStorage)].join('\n'), secrets }
    })
  }

  /** Deletes the encrypted records, as when a backup is restored on another device. */
  loseSecrets(): Promise<void> {
    return this.page.evaluate(
      () =>
        new Promise<void>((resolve) => {
          const request = indexedDB.open('vantor')
          request.onsuccess = () => {
            const change = request.result.transaction('secrets', 'readwrite')
            change.objectStore('secrets').clear()
            change.oncomplete = () => resolve()
          }
        }),
    )
  }

  /** Logs in from the first page. */
  async signIn(account: Person): Promise<void> {
    await press(this.page, 'Go to Log In Page')
    await this.logIn(account)
  }

  /** Logs in from the login page. */
  async logIn(account: Person): Promise<void> {
    await this.page.getByLabel('Log In Email Address').fill(`${account}@demo.test`)
    await this.page.getByLabel('Log In Password').fill(PASSWORD)
    const button = this.page.getByRole('button', { name: 'Log In Button' })
    await button.click()
    await expect(button).toBeHidden()
  }

  async enterAsGuest(): Promise<void> {
    await press(this.page, 'Continue as a guest')
    await press(this.page, 'Continue Without Logging In')
  }

  private async call(member: string, ...values: unknown[]): Promise<void> {
    await this.page.evaluate(
      ([name, given]) => {
        const { phone } = globalThis as unknown as {
          phone: Record<string, (...values: unknown[]) => unknown>
        }
        const act = phone[name]
        if (!act) throw new Error(`window.phone has no ${name}`)
        act(...given)
      },
      [member, values] as const,
    )
  }
}

/** Runs before the app: taps the stored notification as soon as the simulated phone exists. */
function tapAtStart(): void {
  const tap = sessionStorage.getItem('tap')
  if (!tap) return
  sessionStorage.removeItem('tap')
  Object.defineProperty(globalThis, 'phone', {
    configurable: true,
    set(phone: { push(message: unknown, tapped: boolean): void }) {
      Object.defineProperty(globalThis, 'phone', { value: phone })
      queueMicrotask(() => phone.push(JSON.parse(tap), true))
    },
  })
}
