/*
 * Prints the packing lists of the seed content as a two-column PDF. The HTML is put together once,
 * while the module loads, with the letter's fonts embedded; drawPackingList then opens it in a new
 * page of the caller's browser and prints it.
 */
import { join } from 'node:path'
import type { Browser } from '@playwright/test'
import lists from '../../local/seed/content/packing-lists.ts'
import { FONTS } from './letter.ts'

const OUT = join(import.meta.dirname, '../../local/media/packing-list.pdf')

/**
 * Texts of the lists are inserted as HTML. A list with readOnly gets the class "known", which
 * turns the boxes for ticking into plain dots.
 */
const PAGE = `<!doctype html>
<title>Packing list for basic training</title>
<style>
  ${FONTS}
  html { font: 11pt/1.45 Letter; color: #1c2630 }
  body { columns: 2; column-gap: 12mm }
  h1 { column-span: all; margin: 0 0 6mm; padding-bottom: 3mm; border-bottom: 1mm solid #26445f }
  section { break-inside: avoid; margin-bottom: 7mm }
  h2 { margin: 0; font-size: 13pt }
  p { margin: 1mm 0 2mm; color: #48515b }
  ul { margin: 0; padding: 0; list-style: none }
  li { display: flex; gap: 3mm; padding: 1mm 0 }
  li::before { content: ''; flex: none; width: 3.5mm; height: 3.5mm; margin-top: 1mm; border: 0.4mm solid #26445f }
  .known li::before { content: '·'; border: 0; margin: 0; text-align: center }
</style>
<h1>Packing list</h1>
${lists
  .map(
    ({ title, description, readOnly, items }) =>
      `<section class="${readOnly ? 'known' : ''}"><h2>${title}</h2><p>${description}<ul>${items
        .map(({ name }) => `<li>${name}`)
        .join('')}</ul></section>`,
  )
  .join('')}`

/** The document that the packing list's page offers to download. */
export async function drawPackingList(browser: Browser) {
  const page = await browser.newPage()
  await page.setContent(PAGE)
  await page.evaluate(() => document.fonts.ready)
  const margin = { top: '18mm', bottom: '18mm', left: '18mm', right: '18mm' }
  // The style sheet has no page rule, so paper size and margins are set here.
  await page.pdf({ path: OUT, format: 'Letter', margin })
  await page.close()
}
