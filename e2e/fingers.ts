import type { Page } from '@playwright/test'

interface Place {
  x: number
  y: number
}

const STEPS = 10

/** Simulates touch gestures, at the speed of real ones. */
export async function fingersOn(page: Page) {
  const browser = await page.context().newCDPSession(page)

  /** Each finger goes from its first place to its second. */
  async function move(ways: [from: Place, to: Place][], holdMs = 0): Promise<void> {
    for (let step = 0; step <= STEPS; step += 1) {
      const part = step / STEPS
      await browser.send('Input.dispatchTouchEvent', {
        type: step === 0 ? 'touchStart' : 'touchMove',
        touchPoints: ways.map(([from, to], id) => ({
          x: from.x + (to.x - from.x) * part,
          y: from.y + (to.y - from.y) * part,
          id,
        })),
      })
      await page.waitForTimeout(16)
    }
    await page.waitForTimeout(holdMs)
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  }

  return {
    swipe: ({ x = 0, y = 0 }: Partial<Place>, from: Place = { x: 195, y: 420 }) =>
      move([[from, { x: from.x + x, y: from.y + y }]]),

    /** Holds still before it lets go: after a quick swipe, momentum can scroll on by a page. */
    drag: ({ x = 0, y = 0 }: Partial<Place>, from: Place = { x: 195, y: 420 }) =>
      move([[from, { x: from.x + x, y: from.y + y }]], 150),

    /** Two fingers, first `from` apart and then `to`, around the middle of the screen. */
    pinch: (from: number, to: number) =>
      move([
        [
          { x: 195 - from / 2, y: 420 },
          { x: 195 - to / 2, y: 420 },
        ],
        [
          { x: 195 + from / 2, y: 420 },
          { x: 195 + to / 2, y: 420 },
        ],
      ]),
  }
}
