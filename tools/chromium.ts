import { spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome']

/** Where it is found although PATH doesn't say so. */
const USUAL_PLACES = [
  '/usr/bin/chromium',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
]

function canRun(path: string): boolean {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

function find(): string | undefined {
  const path: string = process.env.PATH ?? ''
  const places = path.split(delimiter).flatMap((folder) => NAMES.map((name) => join(folder, name)))
  return [...places, ...USUAL_PLACES].find(canRun)
}

/** Debian's own package, where this process may install it. */
function install(): void {
  const aptGet = '/usr/bin/apt-get'
  if (process.getuid?.() !== 0 || !canRun(aptGet)) return
  console.log('Installing Chromium …')
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
  const apt = (...words: string[]) =>
    spawnSync(aptGet, words, { env, stdio: ['ignore', 'ignore', 'inherit'] })
  apt('update', '-qq')
  apt('install', '-y', '-qq', '--no-install-recommends', 'chromium')
}

/**
 * The Chromium that drives the app: the one named in CHROMIUM_PATH, else one on PATH, else it is
 * installed where that can be done without asking.
 */
export function chromiumPath(): string {
  const named: string | undefined = process.env.CHROMIUM_PATH
  if (named) {
    if (canRun(named)) return named
    throw new Error(`CHROMIUM_PATH names ${named}, which is no program`)
  }
  let found = find()
  if (!found) {
    install()
    found = find()
  }
  if (found) return found
  throw new Error('No browser found: install Chromium or Chrome, or name it in CHROMIUM_PATH')
}
