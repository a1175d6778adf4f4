/*
 * Renders one fixed letter in a browser and stores it under local/media as two JPEGs and a PDF.
 * The fonts are read from node_modules while the module loads and are embedded in the style sheet
 * as base64, so the page has nothing to fetch. FONTS is shared with the packing list.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Browser } from '@playwright/test'

const ROOT = join(import.meta.dirname, '../..')
const OUT = join(ROOT, 'local/media/letter')

const fontFace = (weight: number, file: string) => {
  const font = readFileSync(join(ROOT, 'node_modules/@expo-google-fonts/open-sans', file), 'base64')
  return `@font-face { font-family: Letter; font-weight: ${weight}; src: url(data:font/ttf;base64,${font}) }`
}

/** The fonts of documents, as the family "Letter". */
export const FONTS =
  fontFace(400, '400Regular/OpenSans_400Regular.ttf') +
  fontFace(700, '700Bold/OpenSans_700Bold.ttf')

/** Sized by the page's width. On a phone 320 points wide the text is still 13 points high. */
const LETTER = `<!doctype html>
<title>Letter to members awaiting training</title>
<style>
  ${FONTS}
  html { font: calc(100vw / 17.8)/1.4 Letter; color: #1c2630; background: #fff }
  body { margin: 1.4rem }
  header { display: flex; align-items: center; gap: 0.5rem; margin-bottom: 1.2rem;
    padding-bottom: 0.6rem; border-bottom: 0.1rem solid #26445f; font-size: 1.2rem; font-weight: bold }
  svg { width: 1.6rem; fill: #26445f }
  p { margin: 0 0 0.9rem }
</style>
<header>
  <svg viewBox="0 0 24 24"><path d="M12 1l3.2 7.4 8 .7-6 5.3 1.8 7.9L12 18.1l-7 4.2 1.8-7.9-6-5.3 8-.7z"/></svg>
  VALDREN
</header>
<p>Welcome!
<p>The hardest step is behind you.
<p>Run a little, sleep well and ask your recruiter anything.
<p>See you at the gate.
<p><b>Isla Corrigan</b><br>Chief Master Sergeant`

/** Makes the letter's picture in both sizes, and the document to download. */
export async function drawLetter(browser: Browser) {
  const page = await browser.newPage()
  await page.setContent(LETTER)
  // Without this wait a picture could be taken before the embedded fonts are ready and show a
  // fallback font.
  await page.evaluate(() => document.fonts.ready)
  // Both sizes have the proportions of the 8.5 by 11 inch PDF. The root font is the width divided
  // by 17.8, about 57 pixels at 1020 and 29 at 510, so the layout scales along with the page.
  for (const [name, width, height] of [
    ['', 1020, 1320],
    ['-small', 510, 660],
  ] as const) {
    await page.setViewportSize({ width, height })
    await page.screenshot({ path: `${OUT}${name}.jpg`, quality: 85 })
  }
  await page.pdf({ path: `${OUT}.pdf`, width: '8.5in', height: '11in' })
  await page.close()
}
