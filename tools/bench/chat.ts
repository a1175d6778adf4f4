/*
 * Times how a long chat opens beside a short one, then scrolls the long one and sends a message in
 * it, all in one page of a phone's size. The steps share that page, so their order matters: the
 * scroll needs the long chat open, and the message is sent only after the processor time has been
 * read. The waiting and counting loops run inside the page, on its animation frames, so that calls
 * from outside do not blur them.
 */
import { chromium, type Page } from '@playwright/test'
import { callsOf, dispatch, enter, WITH_STORE } from '../../e2e/core/store.ts'
import { type Services, startServices } from '../../e2e/services.ts'
import { buildWeb } from '../buildWeb.ts'
import { chromiumPath } from '../chromium.ts'
import { type Measure, median } from './measure.ts'

/** The demo recruiter's chat of 5,000 messages. */
const LONG_CHAT = 'room-5'
const MESSAGES = 1000
/** In pixels per millisecond: a thousand messages in about twenty seconds. */
const SPEED = 3
/**
 * In milliseconds between two frames. At 60 frames a second they come 16.7 ms apart, so a longer
 * gap than this means that at least one was skipped.
 */
const LATE = 25
/**
 * The runs that count; one more goes before them and is dropped.
 */
const RUNS = 5

export const openPage = (page: Page, route: string, params = {}) =>
  dispatch(page, {
    type: 'NAVIGATE',
    params: { route, params },
    meta: { globalLoad: false, globalErrors: true },
  })

/** From the tap on the chat until its messages are there. */
async function timeToOpen(page: Page, chatId: string): Promise<number> {
  // Leaves the chat that is open, so that its messages are not taken for those of the next.
  await openPage(page, 'HomePage')
  await page.waitForTimeout(500)
  await page.evaluate(() => {
    const started = performance.now()
    const look = () => {
      // A page left behind may keep its messages in the document, so only those that are rendered
      // count.
      const isThere = [...document.querySelectorAll('[data-testid="message"]')].some((each) =>
        each.checkVisibility(),
      )
      if (isThere) Object.assign(globalThis, { opened: performance.now() - started })
      else requestAnimationFrame(look)
    }
    // Clears the result of the run before, which would otherwise end the wait below at once.
    Object.assign(globalThis, { opened: undefined })
    requestAnimationFrame(look)
  })
  await openPage(page, 'SendMessagePage', { chatId, chatType: 'CHATROOM' })
  const opened = await page.waitForFunction(() => Reflect.get(globalThis, 'opened'))
  return Number(await opened.jsonValue())
}

/** Runs in the page: scrolls the chat to this many messages, or back, and counts late frames. */
async function scrollChat(way: { messages: number; speed: number; limit: number }) {
  const { store } = globalThis as unknown as {
    store: { getState(): { message: { messages: unknown[] } } }
  }
  // The last in the document is taken, should an earlier chat still be there.
  const list = [...document.querySelectorAll('[data-testid="chat"]')].at(-1)
  if (!list) throw new Error('There is no chat')
  const frame = () => new Promise<number>(requestAnimationFrame)
  // On the way up the store decides, not the position: the scroll ends once enough messages are
  // loaded. A count of 0 means the way back, which ends at the top offset of 0.
  const isThere = () =>
    way.messages ? store.getState().message.messages.length >= way.messages : list.scrollTop < 1
  let late = 0
  for (let last = await frame(); !isThere(); ) {
    const now = await frame()
    if (now - last > way.limit) late += 1
    // The step follows the time that has passed, so a late frame does not slow the scroll: 16 ms
    // move it by 48 pixels, 40 ms by 120.
    list.scrollTop += (now - last) * way.speed * (way.messages ? 1 : -1)
    last = now
  }
  return late
}

/** How many frames it takes from the press on "Send" until the message stands in the list. */
async function framesToSend(page: Page): Promise<number> {
  // The time makes the text unique, so no earlier message can match it.
  const text = `Good evening at ${Date.now()}.`
  await page.getByRole('textbox', { name: 'Send Message' }).fill(text)
  return page.evaluate(async (sent) => {
    const isListed = () =>
      [...document.querySelectorAll('[data-testid="message"]')].some(
        (each) => each.textContent === sent,
      )
    // Pressed inside the page, so the count starts without a round trip from the test.
    document.querySelector<HTMLElement>('[aria-label="Send"]')?.click()
    // The count starts at 1, so a message that is listed by the first frame gives 1, the goal.
    for (let frames = 1; ; frames++) {
      await new Promise(requestAnimationFrame)
      if (isListed()) return frames
    }
  }, text)
}

async function writeShortChat(page: Page, services: Services): Promise<string> {
  const call = await callsOf(page, 'recruiter@demo.test')
  const { id } = await call('/chatrooms/chatrooms', 'POST', { name: 'Short', type: 'default' })
  // Each message is awaited before the next is sent, which keeps them in order.
  for (let count = 0; count < 50; count++)
    await call(`/chatrooms/chatrooms/${id}/messages`, 'POST', { message: `Message ${count}` })
  await services.control('DELETE', 'requests')
  return id
}

/** A chat of 5,000 messages beside one of 50, and a thousand of them scrolled up and down. */
export const chat: Measure = async () => {
  const services = await startServices(await buildWeb(WITH_STORE))
  const browser = await chromium.launch({ executablePath: chromiumPath() })
  const phone = { viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true }
  try {
    const page = await browser.newPage({ ...phone, baseURL: services.url })
    const short = await writeShortChat(page, services)
    await page.goto('/')
    await enter(page, 'recruiter')
    const times = { long: [] as number[], short: [] as number[] }
    // Six runs, the first of them a warm-up that `slice(1)` removes. Long and short take turns, so
    // a busy moment of the machine weighs on both.
    for (let run = 0; run <= RUNS; run++) {
      times.long.push(await timeToOpen(page, LONG_CHAT))
      times.short.push(await timeToOpen(page, short))
    }
    // The loop ended in the short chat, and what follows needs the long one.
    await timeToOpen(page, LONG_CHAT)
    const scroll = (messages: number) =>
      page.evaluate(scrollChat, { messages, speed: SPEED, limit: LATE })
    // The processor time of the page: unlike late frames, it hardly depends on what else runs.
    const session = await page.context().newCDPSession(page)
    await session.send('Performance.enable', { timeDomain: 'threadTicks' })
    const work = async () => {
      const { metrics } = await session.send('Performance.getMetrics')
      // The metric is a running total in seconds, hence the factor and the subtraction below. A
      // missing metric gives NaN, not a zero that would pass for a good figure.
      return 1000 * (metrics.find((each) => each.name === 'TaskDuration')?.value ?? Number.NaN)
    }
    const before = await work()
    const up = await scroll(MESSAGES)
    const down = await scroll(0)
    const used = (await work()) - before
    const sent = await framesToSend(page)
    const name = `Frames over ${LATE} ms, ${MESSAGES} messages`
    return [
      {
        name: 'Opening a chat of 5,000 messages, beside one of 50',
        unit: 'ms',
        app: median(times.long.slice(1)),
        floor: median(times.short.slice(1)),
        goal: 1.2,
      },
      { name: 'A sent message stands in the list after', unit: 'frames', app: sent, goal: 1 },
      { name: `${name} loaded and scrolled up`, unit: 'frames', app: up, goal: 10 },
      { name: `${name} scrolled down`, unit: 'frames', app: down, goal: 10 },
      { name: 'Processor time for both', unit: 'ms', app: used },
    ]
  } finally {
    await browser.close()
    await services.stop()
  }
}
