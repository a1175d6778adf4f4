/*
 * Tests the photo gallery, the video cover and the code scanner, each shown on its own in the
 * gallery of widgets. Touches come from `fingersOn`, while the wheel and the keys come from the
 * browser's own input. Photos move and grow over time, so their measured place and width are
 * mostly polled until they fit.
 */
import type { Page } from '@playwright/test'
import { fingersOn } from './fingers.ts'
import { expect, test } from './fixture.ts'
import { GALLERY, show } from './gallery/fixture.ts'
import { seriousFaults } from './seriousFaults.ts'

test.use({ alone: GALLERY })

/** The gallery of widgets has a line above the screen that it shows. */
const mostly = { ratio: 0.9 }

/**
 * Searches within the dialog only, so that the small pictures on the page behind it do not match.
 */
const photo = (page: Page, name: string) => page.getByRole('dialog').getByRole('img', { name })

test('photos are swiped, zoomed, moved, shared, turned and closed', async ({ page, phone }) => {
  await show(page, 'media', 'Gallery to share from')
  const fingers = await fingersOn(page)
  const width = async (name: string) =>
    Math.round((await photo(page, name).boundingBox())?.width ?? 0)
  const left = async (name: string) => Math.round((await photo(page, name).boundingBox())?.x ?? 0)

  await page.getByRole('button', { name: 'Photo 2.' }).click()
  await expect(photo(page, 'Photo 2')).toBeInViewport(mostly)
  expect(await seriousFaults(page)).toEqual([])
  // A swipe to the left from near the right edge: it starts at 345 and ends at 45, which turns to
  // the next photo.
  await fingers.drag({ x: -300 }, { x: 345, y: 420 })
  await expect(photo(page, 'Photo 3')).toBeInViewport(mostly)

  await page.getByRole('button', { name: 'Share Photo' }).click()
  await page.getByRole('button', { name: 'Close', exact: true }).click()
  const [shared] = await phone.log('share')
  // The address counts photos from 0, so Photo 3 ends in `/2`.
  expect(shared?.message).toContain('/share/flightphoto/411/drill/1/2 \n')

  // The width without zoom, against which the later steps are compared. A width of 370 on the
  // screen of 390 would give an edge of 10.
  const whole = await width('Photo 3')
  // Not measured: the page may still be scrolling into place.
  const edge = Math.round((390 - whole) / 2)
  // Fingers that close from 200 to 100 must not leave the photo smaller than it was.
  await fingers.pinch(200, 100)
  await expect.poll(() => width('Photo 3')).toBe(whole)
  await fingers.pinch(100, 200)
  await expect.poll(() => width('Photo 3')).toBeGreaterThan(whole * 1.2)
  // On a zoomed photo the drag moves the photo itself, until its left edge is back in place. Only
  // the same drag once more, from that edge, turns to Photo 2.
  await fingers.drag({ x: 300 }, { x: 50, y: 420 })
  await expect.poll(() => left('Photo 3')).toBe(edge)
  await fingers.drag({ x: 300 }, { x: 50, y: 420 })
  await expect(photo(page, 'Photo 2')).toBeInViewport(mostly)
  // A photo that is left behind loses its zoom.
  await expect.poll(() => width('Photo 3')).toBe(whole)
  // A touch would only stop a page that still scrolls.
  await expect.poll(() => left('Photo 2')).toBe(edge)

  // Turned while the next photo is still moving into place.
  await fingers.drag({ x: -250 }, { x: 345, y: 420 })
  // A lower ratio than `mostly`, to go on before the photo has come to rest.
  await expect(photo(page, 'Photo 3')).toBeInViewport({ ratio: 0.7 })
  await page.setViewportSize({ width: 844, height: 390 })
  // The size of the window and the orientation that the phone reports are separate, so both have
  // to be set.
  await phone.set({ orientation: 'landscape' })
  await expect(page.getByRole('button', { name: 'Close Photo' })).toBeHidden()
  await expect.poll(() => left('Photo 3')).toBe(edge)
  await page.setViewportSize({ width: 390, height: 844 })
  await phone.set({ orientation: 'portrait' })
  await page.getByRole('button', { name: 'Close Photo' }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // Turning is allowed once and limited to portrait again once, although the phone was turned
  // twice in between.
  expect((await phone.log('orientation')).map(({ value }) => value)).toEqual(['all', 'portrait'])
})

test('the wheel zooms at the pointer, and keys turn pages and close', async ({ page }) => {
  await show(page, 'media', 'Gallery')
  const opener = page.getByRole('button', { name: 'Photo 1' })
  await opener.focus()
  await page.keyboard.press('Enter')
  await expect(photo(page, 'Photo 1')).toBeInViewport(mostly)
  await page.mouse.move(10, 420)
  await page.mouse.wheel(0, -400)
  const box = () => photo(page, 'Photo 1').boundingBox()
  await expect.poll(async () => (await box())?.width).toBeGreaterThan(500)
  // A precision of -1 accepts a difference below 5, so from 1 to 11. The left edge thus stays near
  // the pointer at 10. Zooming at the middle of the screen to a width over 500 would push it far
  // out of view.
  await expect.poll(async () => (await box())?.x).toBeCloseTo(6, -1)
  await page.keyboard.press('ArrowRight')
  await expect(photo(page, 'The track in the morning')).toBeInViewport(mostly)
  await page.keyboard.press('Escape')
  // Closing returns the focus to the button that opened the photo, so that the keyboard goes on
  // from there.
  await expect(opener).toBeFocused()
})

test('a preview stays when the full picture fails to load', async ({ page }) => {
  await page.route('**/media/gate.jpg', (route) => route.abort())
  await show(page, 'media', 'Gallery')
  // Waiting starts before the click, or the failure could pass unnoticed. Only after it does the
  // small picture in `src` prove anything.
  const sharper = page.waitForEvent('requestfailed')
  await page.getByRole('button', { name: 'Photo 1' }).click()
  await sharper
  await expect(photo(page, 'Photo 1')).toHaveAttribute('src', /gate-small/)
  // The failure of one picture must not keep the next one from loading in full.
  await page.keyboard.press('ArrowRight')
  await expect(photo(page, 'The track')).toHaveAttribute('src', /track\.jpg/)
})

test('a photo of the photo service is shown, or a text while it is processed', async ({
  page,
  services,
}) => {
  const answer = (path: string, body: unknown) =>
    services.answer({
      method: 'GET',
      path: `/backend/photos/411/drill/1/${path}`,
      body,
    })
  // The first photo has an image and the second is still being processed, so one gallery shows
  // both cases.
  await answer('0', { data: { image: '/media/gate.jpg' } })
  await answer('1', { photosUnavailable: true })
  await show(page, 'media', 'Gallery to share from')
  await page.getByRole('button', { name: 'Photo 1.' }).click()
  await expect(photo(page, 'Photo 1')).toHaveAttribute('src', /gate\.jpg/)
  await page.keyboard.press('ArrowRight')
  await expect(page.getByText('PHOTOS COMING SOON')).toBeInViewport()
})

test('only the video in view plays', async ({ page }) => {
  await show(page, 'media', 'Gallery')
  await page.getByRole('button', { name: 'Photo 7' }).click()
  // Both videos are in the page at the same time, so being paused is what tells them apart.
  const [first, second] = [page.getByLabel('Video 7'), page.getByLabel('Video 8')]
  await expect(first).toHaveJSProperty('paused', false)
  await expect(second).toHaveJSProperty('paused', true)
  await page.keyboard.press('ArrowRight')
  await expect(second).toHaveJSProperty('paused', false)
  await expect(first).toHaveJSProperty('paused', true)
})

test('a cover is replaced by its video until that ends or fails', async ({ page }) => {
  await show(page, 'media', 'BmtWeekVideo')
  const play = page.getByRole('button', { name: 'Play video' })
  const video = page.frameLocator('[title="Video"]').locator('video')
  await play.click()
  await expect(page.getByText('Told: VIDEO_PLAYING')).toBeVisible()
  await expect(page.getByLabel('Loading')).toHaveCount(0)
  // The id in the example would end the page's script.
  await expect(video).toHaveAttribute('src', /#first%22%3C%2Fscript%3E$/)
  // Pauses the element inside the frame directly, so the page can know of it only through the
  // player's message.
  await video.evaluate((element: HTMLVideoElement) => element.pause())
  await expect(page.getByText('VIDEO_PAUSED')).toBeVisible()
  await video.evaluate((element: HTMLVideoElement) => {
    // Jumps to the end, so that playing finishes at once.
    element.currentTime = element.duration
    return element.play()
  })
  await expect(page.getByText('VIDEO_ENDED')).toBeVisible()
  await expect(play).toBeVisible()

  // Blocked only now, after the first playback, so that the second one fails to load its player.
  // The cover has to return here too.
  await page.route('**/videos/player.js', (route) => route.abort())
  await play.click()
  await expect(page.getByText('The video could not be played')).toBeVisible()
  await expect(play).toBeVisible()
})

test('a scanned code is reported once for each scan', async ({ page, phone }) => {
  await phone.set({ permissions: { camera: 'granted' } })
  await show(page, 'media', 'QRScanner')
  await page.getByTestId('qr-code-scanner').waitFor()
  // Three codes arrive in a row, but only the first is reported. Neither its repeat nor the
  // different code counts before "Scan Another" is pressed.
  for (const code of ['1234', '1234', '5678']) await phone.scan(code)
  await expect(page.getByText('Scanned: 1234', { exact: true })).toBeVisible()
  await page.getByRole('button', { name: 'Scan Another' }).click()
  await phone.scan('1234')
  await expect(page.getByText('Scanned: 1234, 1234', { exact: true })).toBeVisible()
  // With the permission already granted, the user must not be asked.
  expect(await phone.log('ask')).toEqual([])

  await phone.set({ permissions: { camera: 'denied' } })
  await show(page, 'media', 'QRScanner')
  await expect(page.getByText('Access to camera was denied')).toBeVisible()
  // The permission changes while the app is in the background, as in the phone's settings. The
  // scanner has to appear on return without another press.
  await phone.set({ permissions: { camera: 'granted' }, app: 'background' })
  await phone.set({ app: 'active' })
  await expect(page.getByTestId('qr-code-scanner')).toBeVisible()
  // One question in all: the return to the app must not ask again.
  await expect.poll(() => phone.log('ask')).toHaveLength(1)
})
