/*
 * Runs `window.platform` in a browser page and checks it from two sides: what its calls return or
 * draw, and what the `phone` fixture logged or was told to simulate. Listeners and components put
 * their reports into an array in the page, which `heard` reads back. That array is lost with each
 * page load, so `show` and a reload start it afresh, while settings made with `phone.set` outlast
 * a reload. Listeners therefore have to be registered after the last load and before the event
 * they wait for. The camera test launches a browser of its own, and the production test serves a
 * build of its own.
 */
import { writeFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import encodeQR from 'qr'
import type { AlertButton } from '../src/platform/alert.ts'
import { chromiumPath } from '../tools/chromium.ts'
import { PROGRAMS, run } from '../tools/processes.ts'
import { test as base, expect } from './fixture.ts'
import { startServices } from './services.ts'

/**
 * Used twice, as the fixture's `alone` option and as `LOOK_AT` for the production build, so that
 * both put up the same page.
 */
const platformPage = 'e2e/platform/Platform.tsx'

// The page shows nothing of the app: it holds every capability of the phone, for these tests to
// call, and draws the component that its address names.
const test = base.extend({
  // `window.platform` is assigned while the page's module loads, before anything is drawn. Once
  // this text is visible, a test can call it at once.
  page: async ({ page }, use) => {
    await expect(page.getByText('The phone')).toBeVisible()
    await use(page)
  },
})

test.use({ alone: platformPage })

/**
 * Returns a copy of the array as it is at this moment. Reports that arrive asynchronously need
 * `expect.poll` around it.
 */
const heard = (page: Page) => page.evaluate(() => window.platform.heard)

/**
 * A full page load, which also empties `heard`. `URLSearchParams` encodes `source`, so HTML with
 * `&`, `#` or quotes arrives unchanged.
 */
const show = (page: Page, component: string, source = '') =>
  page.goto(`/?${new URLSearchParams({ show: component, source })}`)

const picture =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="60" height="40"><rect width="60" height="40" fill="red"/></svg>'

/** A second of silence. */
const wave = () => {
  // A header of 44 bytes, then 8000 samples of one byte at 8000 samples a second. Samples of 8
  // bits are unsigned, so silence is the middle value 128, not 0.
  const bytes = Buffer.alloc(44 + 8000, 128)
  bytes.write('RIFF\0\0\0\0WAVEfmt ', 'latin1')
  // The size counts what follows the first 8 bytes: 44 + 8000 - 8 = 36 + 8000. It overwrites four
  // of the zero bytes that the text above left for it.
  bytes.writeUInt32LE(36 + 8000, 4)
  bytes.writeUInt32LE(16, 16)
  // Uncompressed samples in one channel. The byte rate at offset 28 equals the sample rate at 24
  // only because a sample takes one byte; with 16 bits it would be 16000.
  bytes.writeUInt16LE(1, 20)
  bytes.writeUInt16LE(1, 22)
  bytes.writeUInt32LE(8000, 24)
  bytes.writeUInt32LE(8000, 28)
  bytes.writeUInt16LE(1, 32)
  bytes.writeUInt16LE(8, 34)
  bytes.write('data', 36)
  bytes.writeUInt32LE(8000, 40)
  return bytes
}

test('calls of phone capabilities are logged in order', async ({ page, phone }) => {
  // The log below calls this sound `alarm`: neither the part after the first dot nor the folder
  // belongs to the name.
  await page.route('**/alarm.0a1b.wav', (route) =>
    route.fulfill({ body: wave(), contentType: 'audio/wav' }),
  )
  const event = {
    title: 'BMT Start Date',
    startDate: '2025-03-01T06:00:00.000Z',
    endDate: '2025-03-01T07:00:00.000Z',
    allDay: true,
  }
  await phone.set({ share: 'shared' })
  // Both waits start before the calls that cause the events. Started afterwards, they would miss a
  // popup or download that had already happened.
  const opened = page.waitForEvent('popup')
  const saved = page.waitForEvent('download')
  await page.evaluate(
    async ({ event, picture }) => {
      const { platform } = window
      const content = { message: 'A message', title: 'A title' }
      // `subject` is missing from the expected log entry, so logging it as well would fail the
      // comparison.
      await platform.share.open(content, { dialogTitle: 'Share it', subject: 'Shared' })
      await platform.browser.open(`${location.origin}/page`)
      await platform.browser.openInSystem('tel:+1555')
      const [calendar] = await platform.calendar.calendars()
      await platform.calendar.add(calendar?.id ?? '', event)
      await platform.mediaLibrary.save(picture, 'QR_code.png')
      platform.vibration.start([500, 500])
      platform.vibration.cancel()
      const sound = await platform.sound.load('/alarm.0a1b.wav')
      await sound.play()
      await sound.stop()
      // The second stop finds nothing playing and must not be logged: the expected log has a
      // single `stop`.
      await sound.stop()
      await platform.awake.keep(true)
      await platform.awake.keep(false)
      await platform.orientation.unlock()
      await platform.orientation.lockUpright()
      await platform.permissions.ask('calendar')
    },
    { event, picture },
  )
  // The whole log is compared, so the calls without an entry count too: listing calendars, loading
  // a sound and cancelling the vibration must add nothing.
  expect(await phone.log()).toEqual([
    { kind: 'share', message: 'A message', title: 'A title', dialogTitle: 'Share it' },
    { kind: 'open', url: expect.stringContaining('/page'), where: 'browser' },
    { kind: 'open', url: 'tel:+1555', where: 'system' },
    { kind: 'calendar', action: 'create', event },
    { kind: 'save', name: 'QR_code.png' },
    { kind: 'vibrate' },
    { kind: 'sound', name: 'alarm', action: 'play' },
    { kind: 'sound', name: 'alarm', action: 'stop' },
    { kind: 'awake', on: true },
    { kind: 'awake', on: false },
    { kind: 'orientation', value: 'all' },
    { kind: 'orientation', value: 'portrait' },
    { kind: 'ask', permission: 'calendar' },
  ])
  expect((await opened).url()).toContain('/page')
  expect((await saved).suggestedFilename()).toBe('QR_code.png')
  // Playwright carries `Date` arguments into the page as dates, so the calendar gets real ones.
  const events = (...span: [Date, Date]) =>
    page.evaluate(([from, to]) => window.platform.calendar.events(from, to), span)
  // The event of March 1 lies between February 1 and April 1, but outside February 1 to 2. It has
  // to come back exactly as it was added, without extra fields.
  expect(await events(new Date('2025-02-01'), new Date('2025-04-01'))).toEqual([event])
  expect(await events(new Date('2025-02-01'), new Date('2025-02-02'))).toEqual([])
})

test('settings of the simulated phone apply, also after a restart', async ({ page, phone }) => {
  const state = () =>
    page.evaluate(async () => {
      const { platform } = window
      // Turns a rejection into its text, such as `Error: User denied Geolocation`, so that one
      // failing capability becomes a value to compare instead of ending the whole reading.
      const answer = (promise: Promise<unknown>) => promise.catch(String)
      return {
        network: (await platform.network.read()).type,
        answered: await fetch('/').then(
          ({ ok }) => ok,
          ({ message }) => message,
        ),
        app: platform.lifecycle.state(),
        calendar: await platform.permissions.read('calendar'),
        asked: await platform.permissions.ask('notification'),
        enrolled: await platform.biometrics.isEnrolled(),
        confirmed: await platform.biometrics.confirm('Confirm your identity.'),
        location: await answer(platform.location.current()),
        share: await answer(platform.share.open({ message: 'A message' })),
      }
    })

  // Only sharing is set here. The other values in the first comparison are what the phone answers
  // when nothing has been set.
  await phone.set({ share: 'fails' })
  expect(await state()).toEqual({
    network: 'wifi',
    answered: true,
    app: 'active',
    calendar: 'undetermined',
    asked: 'granted',
    enrolled: false,
    confirmed: false,
    location: 'Error: User denied Geolocation',
    share: 'Error: The share sheet did not open',
  })

  await page.evaluate(() => {
    const { hear, keyboard, lifecycle, network, orientation } = window.platform
    network.watch(hear)
    lifecycle.watch(hear)
    keyboard.watch(hear)
    orientation.watch(hear)
  })
  // Only the network listener reports its present value on registration, and not necessarily at
  // once. Waiting for it keeps `wifi` ahead of the changes that follow.
  await expect.poll(() => heard(page)).toEqual([{ type: 'wifi' }])
  await phone.set({ network: 'none', app: 'background', keyboard: 300, orientation: 'landscape' })
  // Asking for `notification` gave `granted` while it was unset. Once it is set, asking returns
  // the set value, here `undetermined`.
  await phone.set({ permissions: { calendar: 'denied', notification: 'undetermined' } })
  await phone.set({ biometrics: 'accept', location: { lat: 0, lng: -97.5 }, share: 'dismissed' })
  // One entry for each watched setting, in the order network, app, keyboard, orientation.
  // `landscape` is reported as 3, and changes to permissions, biometrics, location or sharing
  // reach none of these listeners.
  expect(await heard(page)).toEqual([{ type: 'wifi' }, { type: 'none' }, 'background', 300, 3])

  const set = {
    network: 'none',
    answered: 'Failed to fetch',
    app: 'background',
    calendar: 'denied',
    asked: 'undetermined',
    enrolled: true,
    confirmed: true,
    location: { lat: 0, lng: -97.5 },
    share: 'dismissed',
  }
  expect(await state()).toEqual(set)
  // The listeners and `heard` are gone after this, but the same `set` must be read again.
  await page.reload()
  expect(await state()).toEqual(set)
})

test('an unknown fingerprint and a cancelled prompt confirm nothing', async ({ page, phone }) => {
  const confirm = () => page.evaluate(() => window.platform.biometrics.confirm('Confirm.'))
  // A fingerprint is enrolled but does not match, so `isEnrolled` is true while `confirm` gives
  // false.
  await phone.set({ biometrics: 'refuse' })
  expect(await page.evaluate(() => window.platform.biometrics.isEnrolled())).toBe(true)
  expect(await confirm()).toBe(false)
  await phone.set({ biometrics: 'accept' })
  // Not awaited, so that the prompt is still open when `cancel` runs. The phone would accept,
  // which means that a false result can only come from cancelling.
  const confirmed = confirm()
  await page.evaluate(() => window.platform.biometrics.cancel())
  expect(await confirmed).toBe(false)
})

test('the next picker returns the file that was set, and a form uploads it', async ({
  page,
  phone,
}) => {
  await phone.set({ pick: { name: 'me.svg', type: 'image/svg+xml', url: picture } })
  const picked = await page.evaluate(() => window.platform.imagePicker.choose({ square: true }))
  // The picture is 60 by 40 and `square` cuts it to its shorter side, hence 40 by 40. The name
  // stays `me.svg` although the result is a PNG.
  expect(picked).toMatchObject({ type: 'image', name: 'me.svg', width: 40, height: 40 })
  expect(picked?.uri).toMatch(/\.png$/)

  const sent = await page.evaluate(async (uri) => {
    const form = new FormData()
    const part = { uri, type: 'image/png', name: 'image_file.png' }
    // `Response` writes the form out as the multipart body that a request would carry, so the
    // part's headers and bytes can be read without a server.
    form.append('file', await window.platform.files.part(part))
    return new Response(form).text()
  }, picked?.uri ?? '')
  expect(sent).toContain('name="file"; filename="image_file.png"\r\nContent-Type: image/png')
  // A PNG file begins with these letters and a line break, so the form holds the picture's bytes
  // and not merely its address.
  expect(sent).toContain('PNG\r\n')

  const chooser = page.waitForEvent('filechooser')
  // Must not be awaited yet: `choose` settles only after `setFiles` has answered the chooser, and
  // the test would wait forever.
  const document = page.evaluate(() => window.platform.documentPicker.choose())
  await (await chooser).setFiles({ name: 'a b.txt', mimeType: 'text/plain', buffer: wave() })
  // The file is the sound from `wave`, only used for its known size: 44 + 8000 = 8044 bytes.
  expect(await document).toMatchObject({ name: 'a b.txt', mimeType: 'text/plain', size: 8044 })
})

test('links, notifications and codes arrive', async ({ page, phone }) => {
  // The second argument taps the notification. Nothing listens yet, so this tap must not turn up
  // in `heard` later.
  await phone.push({ title: 'Early' }, true)
  await page.evaluate(() => {
    const { appLinks, hear, push } = window.platform
    appLinks.watch(hear)
    push.watchReceived(({ title }) => hear(`received ${title}`))
    push.watchTapped(({ body, data }) => hear({ body, data }))
  })
  await phone.openLink('vantor://connect?code=1234')
  await phone.push({ title: 'Quiet' })
  await phone.push({ title: 'Loud', body: 'Hello', data: { notificationType: 'Chat' } }, true)
  // From here on, arrivals are no longer reported as received. `Missed` leaves no trace, and
  // `Opened` only appears through its tap, with `data` filled in as an empty object.
  await phone.set({ app: 'background' })
  await phone.push({ title: 'Missed' })
  await phone.push({ title: 'Opened', body: 'Come back' }, true)
  expect(await heard(page)).toEqual([
    'vantor://connect?code=1234',
    'received Quiet',
    'received Loud',
    { body: 'Hello', data: { notificationType: 'Chat' } },
    { body: 'Come back', data: {} },
  ])
  const last = await page.evaluate(() => window.platform.push.lastTapped())
  expect(last).toMatchObject({ title: 'Opened' })

  // Loads the page again, which is why `heard` holds nothing but the scanned code below. The
  // simulated scan works although no camera can be shown.
  await show(page, 'Scanner')
  await expect(page.getByText('This browser has no camera to show.')).toBeVisible()
  await phone.scan('1234-5678')
  expect(await heard(page)).toEqual(['1234-5678'])
})

test('an alert keeps the focus until a button is pressed', async ({ page }) => {
  // The sheet is a modal that reports `closed` on Escape. With it underneath, the test can tell
  // which of the two layers a key press reached.
  await show(page, 'Sheet')
  const ask = (buttons: AlertButton[]) =>
    page.evaluate(
      (buttons) =>
        window.platform.alert.show({ title: 'Leave?', message: 'Go to example.test?', buttons }),
      buttons,
    )
  const cancel: AlertButton = { text: 'Cancel', style: 'cancel' }
  const dialog = page.getByRole('alertdialog', { name: 'Leave?' })

  // The promise settles with the index of the pressed button, so it is kept until the click.
  // `Continue` is second, hence 1, and gets the focus because it is preferred.
  const pressed = ask([cancel, { text: 'Continue', isPreferred: true }])
  await expect(dialog).toHaveAccessibleDescription('Go to example.test?')
  await expect(dialog.getByRole('button', { name: 'Continue' })).toBeFocused()
  await dialog.getByRole('button', { name: 'Continue' }).click()
  expect(await pressed).toBe(1)
  await expect(dialog).toBeHidden()
  // The alert is gone, so this Escape belongs to the sheet again and adds the only `closed` of the
  // test.
  await page.keyboard.press('Escape')
  expect(await heard(page)).toEqual(['closed'])

  const left = ask([{ text: 'Delete', style: 'destructive' }, cancel])
  await expect(dialog).toBeVisible()
  // Escape stands for the button with the style `cancel`, wherever it is in the list: here index
  // 1. `heard` stays as it was, so the sheet underneath did not get the key.
  await page.keyboard.press('Escape')
  expect(await left).toBe(1)
  expect(await heard(page)).toEqual(['closed'])

  const dismissed = ask([{ text: 'OK' }])
  await expect(dialog).toBeVisible()
  await page.keyboard.press('Escape')
  // Without a cancel button, Escape still closes the alert, but there is no index to return.
  expect(await dismissed).toBeNull()
})

test('a browser without a share sheet offers the text to copy', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  // A property on `navigator` itself hides the inherited method, so the page behaves like a
  // browser that cannot share. It has to be set before `open` is called.
  await page.evaluate(() => Object.defineProperty(navigator, 'canShare', { value: undefined }))
  const open = () =>
    page.evaluate(() =>
      window.platform.share.open({ message: 'https://site.test/app' }, { dialogTitle: 'Share it' }),
    )
  const shared = open()
  const card = page.getByRole('dialog', { name: 'Share it' })
  await expect(card).toContainText('https://site.test/app')
  await card.getByRole('button', { name: 'Copy' }).click()
  expect(await shared).toBe('shared')
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('https://site.test/app')

  const dismissed = open()
  // A click outside the card closes it, which counts as dismissed and not as an error.
  await page.getByText('The phone').click()
  expect(await dismissed).toBe('dismissed')
})

test('stored records survive a restart, and secrets are encrypted', async ({ page }) => {
  // Three million characters, to have a value far larger than the others. Only its length is
  // brought back and compared.
  const long = 'x'.repeat(3_000_000)
  await page.evaluate(async (long) => {
    const { files, keyValueStore, secureStore } = window.platform
    await keyValueStore.set('a/1', '1')
    await keyValueStore.set('a/2', long)
    await keyValueStore.set('b', '3')
    await keyValueStore.set('b', '4')
    await secureStore.set('token', 'the-secret-token')
    // The name contains `..` but has to work as a plain key: `find` gets the same text after the
    // reload. The content is passed as base64.
    await files.write('me/../x.png', btoa('a picture'))
    // Not awaited: the page reloads first.
    keyValueStore.set('last', 'word')
  }, long)
  await page.reload()
  // Reads everything first and removes afterwards, because `left` and `gone` are evaluated last. A
  // missing key gives null from `get`, while `getMany` leaves it out: asked for `b`, `c` and
  // `a/1`, it returns two entries.
  const kept = await page.evaluate(async () => {
    const { files, keyValueStore, secureStore } = window.platform
    const file = await files.find('me/../x.png')
    const found = {
      keys: await keyValueStore.keys('a/'),
      length: (await keyValueStore.get('a/2'))?.length,
      b: await keyValueStore.get('b'),
      last: await keyValueStore.get('last'),
      none: await keyValueStore.get('c'),
      many: [...(await keyValueStore.getMany(['b', 'c', 'a/1']))].sort(),
      token: await secureStore.get('token'),
      file: file && (await (await fetch(file)).text()),
    }
    await keyValueStore.removeMany(['a/1', 'b'])
    await secureStore.remove('token')
    await files.clear()
    return {
      ...found,
      left: await keyValueStore.keys(),
      gone: [await secureStore.get('token'), await files.find('me/../x.png')],
    }
  })
  expect(kept).toEqual({
    keys: ['a/1', 'a/2'],
    length: long.length,
    b: '4',
    last: 'word',
    none: null,
    many: [
      ['a/1', '1'],
      ['b', '4'],
    ],
    token: 'the-secret-token',
    file: 'a picture',
    left: ['a/2', 'last'],
    gone: [null, null],
  })
})

test('the camera scans a QR code', async ({ services, playwright }) => {
  // A film of one picture, grey by grey, that the browser takes for its camera.
  const side = 400
  const code = encodeQR('1234-5678-9012', 'raw', { border: 4 })
  // Whole pixels for each square of the code, so that the edges stay sharp. A code 29 squares wide
  // would get 13 pixels each and cover 377 of the 400; the rest stays white.
  const unit = Math.floor(side / code.length)
  const light = Buffer.alloc(side * side, 255)
  // Each pixel looks up the square it falls in. With 13 pixels a square, x = 30 belongs to column
  // 2. Dark squares become 0 in a picture that starts out as 255, white.
  for (let y = 0; y < unit * code.length; y += 1) {
    for (let x = 0; x < unit * code.length; x += 1) {
      if (code[Math.floor(y / unit)]?.[Math.floor(x / unit)]) light[y * side + x] = 0
    }
  }
  const film = test.info().outputPath('film.y4m')
  const head = `YUV4MPEG2 W${side} H${side} F30:1 Ip A1:1 C420jpeg\nFRAME\n`
  // After the brightness of each pixel come two colour planes at half the width and height,
  // together half as many bytes: 80000 for 160000 pixels. The value 128 in them means no colour.
  writeFileSync(film, Buffer.concat([Buffer.from(head), light, Buffer.alloc(side ** 2 / 2, 128)]))

  // The film is given to Chromium as a launch argument, so the shared browser of the other tests
  // cannot be used. This one has to be closed by hand.
  const browser = await playwright.chromium.launch({
    executablePath: chromiumPath(),
    args: [
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${film}`,
    ],
  })
  const page = await browser.newPage({ baseURL: services.url })
  await show(page, 'Scanner')
  expect(await page.evaluate(() => window.platform.permissions.ask('camera'))).toBe('granted')
  // Only the first report is compared, as the same picture stays in front of the camera and may be
  // read again.
  await expect.poll(async () => (await heard(page))[0]).toBe('1234-5678-9012')
  await browser.close()
})

test('an embedded page can post messages, but not access the app', async ({ page }) => {
  // Reading the parent's document throws in a frame of another origin, which turns `reach` into
  // `closed`. `CSS1Compat` is standards mode, so the doctype has to survive the embedding.
  await show(
    page,
    'Page',
    `<!doctype html><title>first</title><p>Hello</p><script>
      let reach = 'open'
      try { parent.document.title } catch { reach = 'closed' }
      ReactNativeWebView.postMessage(reach + ' ' + document.compatMode)
    </script><a href="${new URL('/next', page.url())}">Go on</a>`,
  )
  const frame = page.frameLocator('[title="A page"]')
  await expect(frame.getByText('Hello')).toBeVisible()
  // Has the shape of a page's message but comes from the app's own window, so it must not be among
  // the messages below.
  await page.evaluate(() => window.postMessage({ pageMessage: 'from elsewhere' }, '*'))
  const messages = [
    { text: 'closed CSS1Compat', origin: 'null' },
    { text: 'changed', origin: 'null' },
  ]
  // The page's own script posts first, then the one that the component adds. The origin is the
  // text `null`, as browsers write it for a frame without an origin of its own.
  await expect.poll(() => heard(page)).toEqual(messages)

  // The script stands before the text, so when `Next` is visible the message has already been
  // posted. The list must be unchanged: a page that the frame moved on to is not listened to.
  const body = `<script>parent.postMessage({ pageMessage: 'from the next page' }, '*')</script>Next`
  await page.route('**/next', (route) => route.fulfill({ contentType: 'text/html', body }))
  await frame.getByText('Go on').click()
  await expect(frame.getByText('Next')).toBeVisible()
  expect(await heard(page)).toEqual(messages)
})

test('a video plays at once, pauses, and reports when it is ready or has failed', async ({
  page,
}) => {
  const film = await page.evaluate(async () => {
    const canvas = document.createElement('canvas')
    const draw = canvas.getContext('2d')
    const recorder = new MediaRecorder(canvas.captureStream(30), { mimeType: 'video/webm' })
    recorder.start()
    // The stream only gets a new picture when the canvas changes, so the rectangle moves by a
    // pixel in each of the ten frames.
    for (let frame = 0; frame < 10; frame += 1) {
      draw?.fillRect(frame, 0, 10, 10)
      await new Promise(requestAnimationFrame)
    }
    // The handler has to be set before `stop`. As `start` was given no interval, the whole film
    // then arrives in one piece.
    const recorded = new Promise<Blob>((resolve) => {
      recorder.ondataavailable = ({ data }) => resolve(data)
    })
    recorder.stop()
    // A `Blob` cannot leave the page, so its bytes travel as a plain array of numbers.
    return [...new Uint8Array(await (await recorded).arrayBuffer())]
  })
  await page.route('**/film.webm', (route) =>
    route.fulfill({ body: Buffer.from(film), contentType: 'video/webm' }),
  )
  await show(page, 'Video', '/film.webm')
  const video = page.getByLabel('A video')
  await expect.poll(() => heard(page)).toEqual(['ready'])
  await expect(video).toHaveJSProperty('paused', false)
  await page.getByText('Play or pause').click()
  await expect(video).toHaveJSProperty('paused', true)

  // The route above wants a slash right before `film.webm` and does not answer this address.
  // `heard` is new again, so `ready` must not appear beside `error`.
  await show(page, 'Video', '/no-film.webm')
  await expect.poll(() => heard(page)).toEqual(['error'])
})

test('the date picker respects its limits', async ({ page }) => {
  await show(page, 'Dates')
  const open = page.getByText('Open')
  const dialog = page.getByRole('dialog', { name: 'Choose a date' })
  const ok = dialog.getByRole('button', { name: 'OK' })

  await open.click()
  await expect(dialog.getByLabel('Date')).toHaveValue('2024-05-01')
  // One day past the limit of December 31, 2024. OK then leaves the dialog open and reports
  // nothing, while the limit itself is accepted.
  await dialog.getByLabel('Date').fill('2025-01-01')
  await ok.click()
  await expect(dialog).toBeVisible()
  await dialog.getByLabel('Date').fill('2024-12-31')
  await ok.click()
  await open.click()
  await page.keyboard.press('Escape')
  await expect(dialog).toBeHidden()

  // A chosen day is reported as noon in local time. The refused attempt has left no entry between
  // the two.
  await expect
    .poll(() => heard(page))
    .toEqual([expect.stringMatching(/^Tue Dec 31 2024 12:00/), 'cancelled'])

  await show(page, 'Dates', 'datetime')
  await open.click()
  await expect(page.getByLabel('Date and time', { exact: true })).toHaveValue('2024-05-01T16:05')
})

test('an option can be selected and cleared', async ({ page }) => {
  await show(page, 'Options')
  const control = page.getByRole('combobox', { name: 'Answer' })
  await control.selectOption('No')
  await expect(page.getByText('Chosen: false')).toBeVisible()
  await control.selectOption('Select an option')
  // `No` has the value false and clearing gives null, so an answer in the negative stays distinct
  // from no answer.
  expect(await heard(page)).toEqual([false, null])
})

test('a view is captured as a picture', async ({ page }) => {
  await show(page, 'Picture')
  await page.getByText('Draw').click()
  await expect.poll(async () => (await heard(page)).length).toBe(1)
  const [uri] = await heard(page)
  const size = await page.evaluate((uri) => window.platform.pictures.getImageSize(uri), String(uri))
  const scale = await page.evaluate(() => devicePixelRatio)
  // The view is 100 by 50 in layout units and the picture is in device pixels: at a ratio of 2 it
  // is 200 by 100.
  expect(size).toEqual({ width: 100 * scale, height: 50 * scale })
})

test('a production build has no simulated phone', async ({ page }) => {
  // Ten minutes, because the test exports the whole app first and the usual two would have to
  // cover that as well.
  test.setTimeout(600_000)
  const folder = test.info().outputPath('app')
  const words = [PROGRAMS.expo, 'export', '--platform', 'web', '--output-dir', folder]
  const { ok, output } = await run(words, {
    env: { APP_ENVIRONMENT: 'production', LOCAL_URL: '', LOOK_AT: platformPage, CI: '1' },
  })
  expect(ok, output).toBe(true)
  const app = await startServices(folder)
  await page.goto(app.url)
  await expect(page.getByText('The phone')).toBeVisible()
  // The page is the same but answers for itself: asking for notifications gives `denied` where the
  // simulated phone grants them, and `deviceToken` rejects, which is caught as `none`.
  const found = await page.evaluate(async () => ({
    phone: 'phone' in window,
    network: await window.platform.network.read(),
    notification: await window.platform.permissions.ask('notification'),
    token: await window.platform.push.deviceToken('project').catch(() => 'none'),
  }))
  // Stopped before the comparison, so that a failing one does not leave the services running.
  await app.stop()
  expect(found).toEqual({
    phone: false,
    network: { type: 'wifi' },
    notification: 'denied',
    token: 'none',
  })
})
