/**
 * Makes the app's tones anew: `node tools/sounds/make.ts`. The results are part of the sources, so this
 * is only needed after a change here. The encoder is ffmpeg, which must be installed.
 */
import { spawnSync } from 'node:child_process'
import { mkdirSync } from 'node:fs'
import { join } from 'node:path'

const FOLDER = join(import.meta.dirname, '../../assets/awaitingTraining')

/** A beep that dies away, in hertz and seconds, and how often it sounds in how long. */
const tones = {
  alarmStart: { pitch: 880, beep: 0.35, every: 0.4, length: 0.4 },
  alarm: { pitch: 1046, beep: 0.25, every: 0.4, length: 2.8 },
}

mkdirSync(FOLDER, { recursive: true })
for (const [name, { pitch, beep, every, length }] of Object.entries(tones)) {
  const at = `mod(t,${every})`
  const loudness = `lt(${at},${beep})*min(1,${at}*200)*pow(1-min(1,${at}/${beep}),0.6)`
  const wave = `0.7*${loudness}*(sin(2*PI*${pitch}*t)+0.3*sin(4*PI*${pitch}*t))/1.3`
  const { error, status } = spawnSync(
    'ffmpeg',
    [
      ...'-y -loglevel error -f lavfi -i'.split(' '),
      `aevalsrc='${wave}':s=22050:d=${length}`,
      ...'-ac 1 -b:a 40k -map_metadata -1 -write_xing 0'.split(' '),
      join(FOLDER, `${name}.mp3`),
    ],
    { stdio: 'inherit' },
  )
  if (error || status) throw error ?? new Error(`ffmpeg could not make ${name}`)
}
