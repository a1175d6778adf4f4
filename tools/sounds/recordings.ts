/**
 * Makes the recordings of the training pages anew: `node tools/sounds/recordings.ts [NAME ...]`. The results
 * are part of the sources, so this is only needed after a change here. From Debian's packages it takes
 * flite, sox, ffmpeg, fluidsynth and fluid-soundfont-gm.
 */
import { execFileSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { writeSong } from './song.ts'

const ASSETS = join(import.meta.dirname, '../../assets/awaitingTraining')
const SOUND_FONT = '/usr/share/sounds/sf2/FluidR3_GM.sf2'
const only = process.argv.slice(2)

const folder = mkdtempSync(join(tmpdir(), 'sounds-'))
const file = (name: string) => join(folder, name)
const run = (command: string, ...args: string[]) => execFileSync(command, args, { stdio: 'ignore' })

/** A command is called in two parts: what is to be done, drawn out, and the word that starts it. */
const commands: Readonly<Record<string, [preparation: string, execution: string][]>> = {
  leftFace: [['left', 'face!']],
  rightFace: [['right', 'face!']],
  aboutFace: [['about', 'face!']],
  attention: [['flight', 'attention!']],
  paradeRest: [['parade', 'rest!']],
  salute: [
    ['present', 'arms!'],
    ['order', 'arms!'],
  ],
}

function speak(name: string, text: string, stretch: number, pitch: number): string {
  const spoken = file(`${name}.wav`)
  const voice = ['-voice', 'rms', '--setf', `duration_stretch=${stretch}`]
  run('flite', ...voice, '--setf', `int_f0_target_mean=${pitch}`, '-t', text, '-o', spoken)
  const trimmed = file(`${name}-trimmed.wav`)
  const silence = 'silence 1 0.02 0.5% reverse silence 1 0.02 0.5% reverse'.split(' ')
  run('sox', spoken, '-r', '22050', trimmed, ...silence, 'norm', '-3')
  return trimmed
}

function pause(seconds: number): string {
  const name = file(`pause-${seconds}.wav`)
  run('sox', '-n', '-r', '22050', '-c', '1', '-b', '16', name, 'trim', '0', String(seconds))
  return name
}

function saveSound(name: string, wave: string, rate: string): void {
  const out = join(ASSETS, `${name}.mp3`)
  const encoding = ['-ac', '1', '-ar', '24000', '-c:a', 'libmp3lame', '-b:a', rate]
  run('ffmpeg', '-y', '-i', wave, ...encoding, '-map_metadata', '-1', out)
}

mkdirSync(ASSETS, { recursive: true })
try {
  for (const [name, calls] of Object.entries(commands)) {
    if (only.length && !only.includes(name)) continue
    const parts = calls.flatMap(([preparation, execution], at) => [
      ...(at ? [pause(1.6)] : []),
      speak(`${name}-${at}a`, preparation, 1.5, 100),
      pause(0.75),
      speak(`${name}-${at}b`, execution, 1.05, 128),
    ])
    const whole = file(`${name}.wav`)
    // A voice in the open, that carries across a drill pad.
    const effects =
      'bass +3 treble +2 compand 0.02,0.2 6:-60,-30,-12 -4 reverb 18 40 60 pad 0.1 0.6'
    run('sox', ...parts, whole, ...effects.split(' '), 'norm', '-1')
    saveSound(name, whole, '32k')
  }
  if (!only.length || only.includes('valdrenSong')) {
    writeFileSync(file('song.mid'), writeSong())
    run('fluidsynth', '-ni', '-g', '0.7', '-F', file('song.wav'), SOUND_FONT, file('song.mid'))
    run(
      'sox',
      file('song.wav'),
      file('valdrenSong.wav'),
      ...'channels 1 trim 0 40 fade t 0 40 2 norm -1'.split(' '),
    )
    saveSound('valdrenSong', file('valdrenSong.wav'), '48k')
  }
} finally {
  rmSync(folder, { recursive: true })
}
