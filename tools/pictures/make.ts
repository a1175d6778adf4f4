/**
 * Draws the app's pictures anew: `node tools/pictures/make.ts [NAME ...]`. The results are part of
 * the sources, so this is only needed after a change of the drawings.
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { chromiumPath } from '../chromium.ts'
import { appIcons } from './appIcons.ts'
import { drawScene } from './scene.ts'
import { scenes } from './scenes.ts'

const ASSETS = join(import.meta.dirname, '../../assets')
const only = process.argv.slice(2)

const browser = await chromium.launch({ executablePath: chromiumPath() })
const page = await browser.newPage()

async function save(folder: string, name: string, type: 'png' | 'webp', svg: string) {
  if (only.length && !only.includes(name)) return
  const data = await page.evaluate(
    async ([source, format]) => {
      const image = new Image()
      image.src = `data:image/svg+xml,${encodeURIComponent(source)}`
      await image.decode()
      const canvas = document.createElement('canvas')
      canvas.width = image.width
      canvas.height = image.height
      canvas.getContext('2d')?.drawImage(image, 0, 0)
      return canvas.toDataURL(format, 0.82)
    },
    [svg, `image/${type}`] as const,
  )
  mkdirSync(join(ASSETS, folder), { recursive: true })
  writeFileSync(join(ASSETS, folder, `${name}.${type}`), data.split(',')[1] ?? '', 'base64')
}

try {
  for (const [name, svg] of Object.entries(appIcons)) await save('app', name, 'png', svg)
  for (const [name, scene] of Object.entries(scenes)) {
    await save('pictures', name, 'webp', drawScene(name, scene))
  }
} finally {
  await browser.close()
}
