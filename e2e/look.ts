/*
 * Takes screenshots of the app at phone size from the command line. The code at the end reads the
 * arguments, builds and serves the app unless an address is given, and opens it in Chromium.
 * `take` then carries out the steps one after another, and `shoot` saves the pictures. `take` and
 * `lengthen` read the constants `services` and `screen` that are declared below them, so they can
 * run only after those have been set.
 */
import { parseArgs } from 'node:util'
import { chromium, type Page } from '@playwright/test'
import { buildWeb } from '../tools/buildWeb.ts'
import { chromiumPath } from '../tools/chromium.ts'
import { fill } from './core/editor.ts'
import { dispatch, enter, WITH_STORE } from './core/store.ts'
import { type Account, Phone } from './phone.ts'
import { startServices } from './services.ts'

const HELP = `Takes a picture of the app at phone size.

  npm run look -- OUT.png [STEP ...]

Steps, in order:
  as=ACCOUNT        sign in: general, dep, recruiter, student, manager, instructor, unit, admin
  enter=ACCOUNT     the same at once, without typing; enter=guest for a guest
  press=NAME        press the button, tab, link or text of this name
  fill=NAME=VALUE   write into the field of this name, or pick from it; days as 2004-02-29
  open=ROUTE {…}    open the screen of this route name, with its parameters as JSON
  link=ADDRESS      open an app link
  questionnaire=on  ask the questionnaire, as at a first start; before entering
  phone={…}         set what the phone has, as {"network":"none"} or {"keyboard":300}
  insets=TOP,BOTTOM set what the notch and the system's bars cover, as 47,34
  status=CODE PATH  answer reads of this path with this status; * stands for one segment, ** for more
  wait=MS           wait
  shot=FILE.png     take another picture on the way

  --file FILE       show this file's component \`App\` in place of the app
  --url ADDRESS     look at a running app, such as http://localhost:8081
  --width N         of the screen, 390 by default; the smallest phones have 320
  --full            the whole page, not only what fits the screen`

const PHONE = { width: 390, height: 844 }

/**
 * Joins all roles and the plain text into one locator and presses the first visible match. The
 * matches come in the order of the page, not of the roles. Hidden ones are left out, since a
 * screen behind the current one may have a button of the same name.
 */
async function press(page: Page, name: string): Promise<void> {
  const named = ['button', 'tab', 'link', 'menuitem', 'checkbox', 'switch'] as const
  const places = named.map((role) => page.getByRole(role, { name, exact: true }))
  const any = places.reduce((all, place) => all.or(place), page.getByText(name, { exact: true }))
  await any.filter({ visible: true }).first().click()
}

/** `value` is a route's name, or its name and parameters: `CareerPage {"slug":"x"}`. */
async function open(page: Page, value: string): Promise<void> {
  // Splits `CareerPage {"slug":"x"}` into the route `CareerPage` and the JSON text. The name may
  // contain blanks, as in `My Events`, but does not end in one. Without a brace the parameters are
  // `{}`.
  const [, route, params = '{}'] = /^([^{]*[^{ ]) *({.*})?$/s.exec(value) ?? []
  const meta = { globalLoad: false, globalErrors: true }
  await dispatch(page, { type: 'NAVIGATE', params: { route, params: JSON.parse(params) }, meta })
  await page.waitForTimeout(500)
}

async function take(page: Page, step: string): Promise<void> {
  const [kind, ...rest] = step.split('=')
  // Puts back the equals signs that belong to the value, so a link such as `a?b=c` stays whole.
  const value = rest.join('=')
  const phone = new Phone(page)
  if (kind === 'as') await phone.signIn(value as Account)
  else if (kind === 'enter') await enter(page, value === 'guest' ? undefined : (value as Account))
  else if (kind === 'open') await open(page, value)
  else if (kind === 'press') await press(page, value)
  else if (kind === 'fill') await fill(page, rest[0] ?? '', rest.slice(1).join('='))
  else if (kind === 'link') await phone.openLink(value)
  else if (kind === 'phone') await phone.set(JSON.parse(value))
  else if (kind === 'insets') {
    // `47,34` gives 47 at the top and 34 at the bottom, and `47` alone leaves the bottom at 0.
    const [top = 0, bottom = 0] = value.split(',').map(Number)
    await phone.setInsets({ top, bottom })
  } else if (kind === 'status') {
    const [status, path = ''] = value.split(' ')
    // With `--url` there are no services of our own, so this step and `questionnaire` have no
    // effect.
    await services?.answer({ method: 'GET', path, status: Number(status) })
  } else if (kind === 'questionnaire') await services?.control('DELETE', 'answers')
  else if (kind === 'wait') await page.waitForTimeout(Number(value))
  else if (kind === 'shot') await shoot(page, value)
  else throw new Error(`Unknown step: ${step}\n\n${HELP}`)
}

/** Waits until nothing loads any more and the screen holds still. */
async function shoot(page: Page, file: string): Promise<void> {
  await page.waitForLoadState('networkidle')
  await page.waitForTimeout(300)
  await page.screenshot({ path: file })
}

/** Makes the screen as long as it takes to show all of a page, which scrolls within it. */
async function lengthen(page: Page): Promise<void> {
  // Measures how much each scrolling element hides and adds the largest amount to the height. One
  // that is 2000 high and shows 700 hides 1300, so the screen becomes 844 + 1300 = 2144 high. With
  // nothing to scroll it stays at 844.
  const beyond = await page.evaluate(() =>
    [...document.querySelectorAll('*')]
      .filter((each) => /auto|scroll/.test(getComputedStyle(each).overflowY))
      .map(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight),
  )
  await page.setViewportSize({ ...screen, height: PHONE.height + Math.max(0, ...beyond) })
}

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    file: { type: 'string' },
    url: { type: 'string' },
    width: { type: 'string' },
    full: { type: 'boolean' },
    help: { type: 'boolean' },
  },
})
const [out, ...steps] = positionals
if (!out || values.help) {
  console.log(HELP)
  // Asking for help is a success. A missing name for the picture ends with code 2, so that a
  // calling script notices.
  process.exit(values.help ? 0 : 2)
}

const screen = { ...PHONE, width: Number(values.width ?? PHONE.width) }
/**
 * These two steps work through the app's store, which the page has to offer. They therefore choose
 * another file to build, unless `--file` names one.
 */
const needsStore = steps.some((step) => /^(enter|open)=/.test(step))
const file = values.file ?? (needsStore ? WITH_STORE : undefined)
const services = values.url ? undefined : await startServices(await buildWeb(file))
const browser = await chromium.launch({ executablePath: chromiumPath() })
try {
  const page = await browser.newPage({
    baseURL: values.url ?? services?.url,
    viewport: screen,
    isMobile: true,
    hasTouch: true,
  })
  // Brings the page's errors and warnings to the terminal, since a picture alone would not explain
  // an empty screen.
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) console.log(message.text())
  })
  page.on('pageerror', (error) => console.log(error.message))
  // A step whose element never appears fails after ten seconds.
  page.setDefaultTimeout(10_000)
  await page.goto('/')
  for (const step of steps) await take(page, step)
  // Comes after the steps, because they run at phone size and decide how long the page is.
  if (values.full) await lengthen(page)
  await shoot(page, out)
} finally {
  // Also reached when a step fails, so that neither the browser nor the services are left running.
  await browser.close()
  await services?.stop()
}
