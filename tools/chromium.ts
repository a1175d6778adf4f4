import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome']

const MAC_APPS = [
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

/** The Chromium that browser tests use: the one named in CHROMIUM_PATH, else one found on PATH. */
export function findChromium(): string | undefined {
  const named = process.env.CHROMIUM_PATH
  if (named) return canRun(named) ? named : undefined
  const path: string = process.env.PATH ?? ''
  const places = path.split(delimiter).flatMap((folder) => NAMES.map((name) => join(folder, name)))
  return [...places, ...MAC_APPS].find(canRun)
}

export const NO_CHROMIUM =
  'Browser tests need Chromium or Chrome: install one, or name its program in CHROMIUM_PATH.'
