/**
 * Draws the app's pictures anew: `node tools/pictures/make.ts [NAME ...]`. The results are part of
 * the sources, so this is only needed after a change of the drawings.
 */
import { execFileSync, spawnSync } from 'node:child_process'
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { chromiumPath } from '../chromium.ts'
import { appIcons } from './appIcons.ts'
import { awards } from './awards.ts'
import { careerPictures, drawCareer } from './careers.ts'
import { CLIP, drawClip } from './clip.ts'
import { type Drill, drawDrill, drills } from './drills.ts'
import { exercises } from './exercises.ts'
import { insignia } from './insignia.ts'
import { drawLetter } from './letter.ts'
import { drawMap, maps } from './maps.ts'
import { drawPackingList } from './packingList.ts'
import { runningPictures } from './running.ts'
import { drawScene } from './scene.ts'
import { scenes } from './scenes.ts'
import { drawTraining } from './training.ts'
import { workoutPictures } from './workouts.ts'

const ASSETS = join(import.meta.dirname, '../../assets')
const DEMO_MEDIA = '../local/media'
/**
 * Names are compared without folder or extension, and an empty list means that everything is
 * drawn.
 */
const only = process.argv.slice(2)

const browser = await chromium.launch({ executablePath: chromiumPath() })
const page = await browser.newPage()

/**
 * Turns an SVG into an image file's bytes by drawing it on a canvas in the shared page. The canvas
 * takes its size from the image, so the SVG needs a width and height of its own. JPEG defaults to
 * full quality because the clip's frames are compressed again by ffmpeg; PNG ignores the value.
 */
async function paint(
  svg: string,
  type: 'png' | 'webp' | 'jpeg',
  quality = type === 'jpeg' ? 1 : 0.82,
): Promise<Buffer> {
  const data = await page.evaluate(
    async ([source, format, sharpness]) => {
      const image = new Image()
      image.src = `data:image/svg+xml,${encodeURIComponent(source)}`
      // The image must be decoded before it is drawn, or the canvas would stay empty.
      await image.decode()
      const canvas = document.createElement('canvas')
      canvas.width = image.width
      canvas.height = image.height
      canvas.getContext('2d')?.drawImage(image, 0, 0)
      return canvas.toDataURL(format, sharpness)
    },
    [svg, `image/${type}`, quality] as const,
  )
  // The page can hand back only serialisable values, so the bytes travel as a data URL; what
  // follows its comma is the base64.
  return Buffer.from(data.split(',')[1] ?? '', 'base64')
}

async function save(folder: string, name: string, type: 'png' | 'webp', svg: string) {
  // Checked before painting, so a name that was not asked for costs no rendering.
  if (only.length && !only.includes(name)) return
  mkdirSync(join(ASSETS, folder), { recursive: true })
  writeFileSync(join(ASSETS, folder, `${name}.${type}`), await paint(svg, type))
}

/** The encoder is ffmpeg, which must be installed. */
async function saveClip(name: string) {
  if (only.length && !only.includes(name)) return
  const { seconds, perSecond } = CLIP
  const count = seconds * perSecond
  const frames: Buffer[] = []
  // The position runs from 0 up to, but not including, 1. Frames are awaited one by one, which
  // keeps them in order for the pipe.
  for (let at = 0; at < count; at++) frames.push(await paint(drawClip(at / count), 'jpeg'))
  const out = join(ASSETS, 'pictures', `${name}.mp4`)
  const input = `-y -loglevel error -f image2pipe -c:v mjpeg -framerate ${perSecond} -i -`
  const encoding = '-an -c:v libx264 -preset veryslow -crf 29 -pix_fmt yuv420p -movflags +faststart'
  // Only the fixed options are split at spaces. The path is added afterwards as one argument, so a
  // space in it does no harm.
  const { error, status } = spawnSync('ffmpeg', [...`${input} ${encoding}`.split(' '), out], {
    input: Buffer.concat(frames),
    stdio: ['pipe', 'inherit', 'inherit'],
  })
  // An error means that ffmpeg could not be run, a status other than zero that it ran and failed.
  if (error || status) throw error ?? new Error('ffmpeg could not make the clip')
}

/**
 * One copy of the frames yields a palette of 48 colours, the other is mapped to it. Without
 * dithering, flat areas stay flat and compress well.
 */
const PALETTE = 'split[a][b];[a]palettegen=max_colors=48[colors];[b][colors]paletteuse=dither=none'

/** Needs ffmpeg and gifsicle. */
async function saveDrill(name: string, drill: Drill) {
  if (only.length && !only.includes(name)) return
  const frames = drawDrill(drill)
  const pictures: Buffer[] = []
  for (const [svg] of frames) pictures.push(await paint(svg, 'png'))
  const input = ['-loglevel', 'error', '-f', 'image2pipe', '-c:v', 'png', '-i', '-']
  const gif = execFileSync('ffmpeg', [...input, '-vf', PALETTE, '-f', 'gif', '-'], {
    input: Buffer.concat(pictures),
    maxBuffer: 10_000_000,
  })
  // Gifsicle counts in hundredths of a second, so a first frame of 400 milliseconds becomes "-d40
  // #0". A delay applies to the frames named after it, hence each pair in this order.
  const delays = frames.flatMap(([, duration], at) => [`-d${Math.round(duration / 10)}`, `#${at}`])
  const out = join(ASSETS, 'awaitingTraining', `${name}.gif`)
  const options = ['-O3', '--lossy=15', '--loopcount=forever', '-', ...delays, '-o', out]
  execFileSync('gifsicle', options, { input: gif })
}

try {
  // saveDrill writes its file without making the folder.
  mkdirSync(join(ASSETS, 'awaitingTraining'), { recursive: true })
  // On equal names the exercise would replace the drill, as it is spread last.
  for (const [name, drill] of Object.entries({ ...drills, ...exercises }))
    await saveDrill(name, drill)
  for (const [name, svg] of Object.entries(appIcons)) await save('app', name, 'png', svg)
  for (const [name, scene] of Object.entries(scenes)) {
    await save('pictures', name, 'webp', drawScene(name, scene))
  }
  for (const [name, scene] of Object.entries(careerPictures)) {
    await save(`${DEMO_MEDIA}/careers`, name, 'webp', drawCareer(name, scene))
  }
  for (const [name, svg] of Object.entries(workoutPictures)) {
    await save(`${DEMO_MEDIA}/workouts`, name, 'webp', svg)
  }
  for (const [name, land] of Object.entries(maps)) {
    await save('pictures', name, 'webp', drawMap(land))
  }
  for (const [name, svg] of Object.entries(runningPictures)) {
    await save('pictures', name, 'webp', svg)
  }
  for (const [name, svg] of Object.entries(insignia)) {
    await save('ranks', name, 'webp', svg)
    // The content service shows them beside offices and questions.
    await save('../local/media/emblems', name, 'webp', svg)
  }
  for (const [name, svg] of Object.entries(awards)) {
    await save('../local/media/awards', name, 'webp', svg)
  }
  await save('pictures', 'signedOut', 'webp', drawClip(0.45))
  await saveClip('home_header_video_1x1_360')
  // These three do not pass through save, so the names are checked here. Each name stands for a
  // whole group of files.
  if (!only.length || only.includes('letter')) await drawLetter(browser)
  if (!only.length || only.includes('training')) await drawTraining(paint)
  if (!only.length || only.includes('packing-list')) await drawPackingList(browser)
} finally {
  // Runs after a failure too. It has to come last, because the letter and the packing list open
  // pages of their own in this browser.
  await browser.close()
}
