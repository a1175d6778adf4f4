import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { Page } from '@playwright/test'
import type { AxeResults, RunOptions } from 'axe-core'

const checker = createRequire(import.meta.url).resolve('axe-core/axe.min.js')

interface Exceptions {
  /** Selectors of elements that are not judged. */
  exclude?: string[]
  rules?: RunOptions['rules']
}

/** What an accessibility checker finds on the page and calls serious or worse. */
export async function seriousFaults(
  page: Page,
  { exclude = [], rules = {} }: Exceptions = {},
): Promise<[rule: string, elements: string[]][]> {
  await page.evaluate(readFileSync(checker, 'utf8'))
  await page.evaluate(standStill)
  const where = JSON.stringify({ include: ['html'], exclude })
  const run = `axe.run(${where}, ${JSON.stringify({ rules })})`
  const { violations } = await page.evaluate<AxeResults>(run)
  return violations
    .filter(({ impact }) => /serious|critical/.test(impact ?? ''))
    .map(({ id, nodes }) => [id, nodes.map(({ html }) => html)])
}

/** What fades in has its colours only at the end. */
async function standStill(): Promise<void> {
  const moving = document
    .getAnimations()
    .filter(({ effect }) => effect?.getComputedTiming().endTime !== Infinity)
  await Promise.allSettled(moving.map(({ finished }) => finished))
}
