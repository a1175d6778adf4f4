import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildWeb } from './buildWeb.ts'
import { buildAndroidScript, buildForPhones } from './bundles.ts'
import { chromiumPath } from './chromium.ts'
import { nativeProjectFaults } from './nativeProjects.ts'
import { moduleBudgetFault } from './phone/moduleBudget.ts'
import { openOnPhone } from './phone/openOnPhone.ts'
import { PROGRAMS, run } from './processes.ts'

// Everything that must hold. The last line adds up what each step counted.

interface Outcome {
  passed: number
  failed: number
  /** What to read when something failed. */
  said?: string
  /** Tests that passed at the second try: races to look for, in the test or the app. */
  flaky?: string[]
}

const total = { passed: 0, failed: 0 }
const reports = mkdtempSync(join(tmpdir(), 'vantor-test-'))

async function step(name: string, work: () => Promise<Outcome>): Promise<void> {
  const began = Date.now()
  const {
    passed,
    failed,
    said,
    flaky = [],
  } = await work().catch((error) => ({
    passed: 0,
    failed: 1,
    said: error instanceof Error ? error.message : String(error),
    flaky: [],
  }))
  total.passed += passed
  total.failed += failed
  if (failed) console.log(`\n${said}\n`)
  const seconds = ((Date.now() - began) / 1000).toFixed(0)
  const counted = failed ? `${passed} passed, ${failed} failed` : `${passed} passed`
  console.log(`${failed ? '✗' : '✓'} ${name}: ${counted} (${seconds} s)`)
  for (const title of flaky) console.log(`  flaky, passed at the second try: ${title}`)
}

/** A program that only says yes or no counts as one. */
async function program(words: string[]): Promise<Outcome> {
  const { ok, output } = await run(words)
  return { passed: ok ? 1 : 0, failed: ok ? 0 : 1, said: output }
}

/** A runner that writes its own report; without one it has failed, whatever it says. */
async function runner(
  words: string[],
  env: Record<string, string>,
  report: string,
  count: (report: never) => Outcome,
): Promise<Outcome> {
  const { ok, output } = await run(words, { env })
  if (!existsSync(report)) return { passed: 0, failed: 1, said: output }
  const counted = count(JSON.parse(readFileSync(report, 'utf8')) as never)
  const failed = ok ? counted.failed : Math.max(1, counted.failed)
  return { ...counted, failed, said: output }
}

interface JestReport {
  numPassedTests: number
  numFailedTests: number
  numRuntimeErrorTestSuites: number
}

function unitTests(): Promise<Outcome> {
  const report = join(reports, 'unit.json')
  const words = [PROGRAMS.jest, '--json', '--outputFile', report, '--maxWorkers=50%']
  return runner(words, {}, report, (result: JestReport) => ({
    passed: result.numPassedTests,
    failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
  }))
}

interface PlaywrightSuite {
  suites?: PlaywrightSuite[]
  specs: { title: string; file: string; tests: { status: string }[] }[]
}

interface PlaywrightReport {
  stats: { expected: number; unexpected: number; flaky: number }
  suites: PlaywrightSuite[]
}

const flakyTests = ({ suites = [], specs }: PlaywrightSuite): string[] => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, title }) => `${file}: ${title}`),
  ...suites.flatMap(flakyTests),
]

function browserTests(): Promise<Outcome> {
  chromiumPath()
  const report = join(reports, 'browser.json')
  const words = [PROGRAMS.playwright, 'test', '-c', 'e2e', '--retries=1', '--reporter=list,json']
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: report }
  return runner(words, env, report, ({ stats, suites }: PlaywrightReport) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
    flaky: suites.flatMap(flakyTests),
  }))
}

async function bundles(): Promise<Outcome> {
  await buildWeb()
  const made = await buildForPhones(['android', 'ios'])
  return { passed: 1 + made.size, failed: 0 }
}

/** Starts the Android app's script in place of a phone: its first screens, and what they cost. */
async function phoneStarts(): Promise<Outcome> {
  const script = await buildAndroidScript()
  const faults: string[] = []
  for (const [user, button] of [
    ['signedOut', 'Go to Log In Page'],
    ['signedIn', 'Bottom Menu Home Option'],
  ] as const) {
    const { buttons, modules } = await openOnPhone(script, user)
    if (!buttons.includes(button))
      faults.push(`The first screen has no "${button}", but: ${buttons.join(', ')}`)
    const tooMany = moduleBudgetFault(user, modules)
    if (tooMany) faults.push(tooMany)
  }
  return { passed: 4 - faults.length, failed: faults.length, said: faults.join('\n') }
}

async function nativeProjects(): Promise<Outcome> {
  const faults = await nativeProjectFaults()
  return { passed: faults.length ? 0 : 1, failed: faults.length, said: faults.join('\n') }
}

await Promise.all([
  step('types', () => program([PROGRAMS.tsc, '--noEmit'])),
  step('lint', () => program([PROGRAMS.biome, 'check', '--diagnostic-level=error'])),
  step('import direction', () => program([PROGRAMS.depcruise, 'src', '--output-type', 'err-long'])),
  step('native projects', nativeProjects),
])
await Promise.all([
  step('unit tests', unitTests),
  step('bundles', bundles).then(() => step('starts on a phone', phoneStarts)),
])
await step('browser tests', browserTests)

rmSync(reports, { recursive: true, force: true })
console.log(`\n${total.passed} passed, ${total.failed} failed`)
process.exitCode = total.failed ? 1 : 0
