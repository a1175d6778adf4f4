/** The service song, once through its first verse, as a MIDI file for a small wind band. */

const TICKS = 480
const TEMPO = 112

type Note = [start: number, beats: number, pitch: number, volume: number]

const NAMES: Readonly<Record<string, number>> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 }

const pitchOf = (name: string) => (NAMES[name[0] ?? ''] ?? 0) + 12 * (Number(name[1]) + 1)

/** Two bars for each line of the verse: seven syllables, the last one long. */
const melody = [
  'G4 E4 G4 C5 B4 A4 G4',
  'A4 A4 C5 A4 G4 E4 D4',
  'G4 E4 G4 C5 E5 D5 C5',
  'A4 C5 B4 A4 G4 B4 C5',
  'E5 E5 D5 C5 B4 C5 D5',
  'D5 D5 C5 B4 A4 B4 G4',
  'A4 A4 B4 C5 D5 B4 G4',
  'E5 D5 C5 A4 B4 D5 C5',
].map((line) => line.split(' ').map(pitchOf))

/** A chord for each half of a bar. */
const harmony = [
  'C C G G',
  'F F C G',
  'C C C C',
  'F F G C',
  'C C G G',
  'G G D G',
  'F F G G',
  'C F G C',
].flatMap((line) => line.split(' '))

const chords: Readonly<Record<string, readonly number[]>> = {
  C: ['C4', 'E4', 'G4'].map(pitchOf),
  D: ['D4', 'F4', 'A4'].map(pitchOf),
  F: ['C4', 'F4', 'A4'].map(pitchOf),
  G: ['B3', 'D4', 'G4'].map(pitchOf),
}
const basses: Readonly<Record<string, number>> = { C: 36, D: 38, F: 41, G: 43 }

const INTRO = 4
const LENGTH = INTRO + melody.length * 8

const rhythm = [0, 1, 2, 3, 4, 5, 6]
const sung = (shift: number, volume: number): Note[] =>
  melody.flatMap((line, bar) =>
    line.map((pitch, at): Note => {
      const beat = rhythm[at] ?? 0
      return [INTRO + bar * 8 + beat, beat === 6 ? 1.9 : 0.92, pitch + shift, volume]
    }),
  )

/** The nearest note of the chord below the melody. */
const below: Note[] = sung(0, 76).map(([start, beats, pitch, volume]) => {
  const chord = chords[harmony[Math.floor((start - INTRO) / 2)] ?? 'C'] ?? []
  const notes = chord.flatMap((each) => [each - 12, each, each + 12])
  return [start, beats, Math.max(...notes.filter((each) => each < pitch - 2)), volume]
})

const accompaniment: Note[] = harmony.flatMap((chord, half): Note[] => {
  const start = INTRO + half * 2
  return (chords[chord] ?? []).map((pitch): Note => [start + 1, 0.45, pitch, 58])
})
const bass: Note[] = harmony.map(
  (chord, half): Note => [INTRO + half * 2, 0.8, basses[chord] ?? 36, 92],
)

const [BASS_DRUM, SNARE, CYMBAL] = [36, 38, 49]
const roll: Note[] = Array.from({ length: 16 }, (_, at) => [at / 4, 0.2, SNARE, 44 + at * 3])
const march: Note[] = Array.from({ length: LENGTH - INTRO }, (_, at): Note[] => {
  const beat = INTRO + at
  const light: Note[] = [
    [beat, 0.2, SNARE, at % 2 ? 72 : 50],
    [beat + 0.5, 0.2, SNARE, 34],
    [beat + 0.75, 0.2, SNARE, 38],
  ]
  return at % 2 ? light : [...light, [beat, 0.4, BASS_DRUM, 84]]
}).flat()
const crashes: Note[] = [INTRO, INTRO + 32, LENGTH].map((beat) => [beat, 2, CYMBAL, 78])
const ending = (pitches: number[], volume: number): Note[] =>
  pitches.map((pitch) => [LENGTH, 2.5, pitch, volume])

/** Instruments by their General MIDI numbers; channel 9 is the drums. */
const parts: [channel: number, instrument: number, notes: Note[]][] = [
  [0, 56, [...sung(0, 98), ...ending([72], 100)]],
  [1, 60, [...below, ...ending([64, 67], 84)]],
  [2, 71, [...sung(12, 50), ...ending([84], 54)]],
  [3, 57, [...accompaniment, ...ending([48, 55, 60], 74)]],
  [4, 58, [...bass, ...ending([36], 96)]],
  [5, 52, [...sung(0, 62), ...ending([60, 64, 67, 72], 66)]],
  [9, 0, [...roll, ...march, ...crashes, [LENGTH, 0.4, BASS_DRUM, 96]]],
]

function variable(value: number): number[] {
  const bytes = [value & 0x7f]
  for (let rest = value >> 7; rest; rest >>= 7) bytes.unshift((rest & 0x7f) | 0x80)
  return bytes
}

function chunk(type: string, bytes: number[]): number[] {
  const size = [24, 16, 8, 0].map((shift) => (bytes.length >> shift) & 0xff)
  return [...Buffer.from(type), ...size, ...bytes]
}

export function writeSong(): Buffer {
  const events = parts.flatMap(([channel, instrument, notes]) => [
    { at: 0, bytes: [0xc0 | channel, instrument] },
    ...notes.flatMap(([start, beats, pitch, volume]) => [
      { at: Math.round(start * TICKS), bytes: [0x90 | channel, pitch, volume] },
      { at: Math.round((start + beats) * TICKS), bytes: [0x80 | channel, pitch, 0] },
    ]),
  ])
  const beat = 60_000_000 / TEMPO
  let now = 0
  const track = [0, 0xff, 0x51, 3, (beat >> 16) & 0xff, (beat >> 8) & 0xff, beat & 0xff]
  for (const { at, bytes } of events.sort((a, b) => a.at - b.at)) {
    track.push(...variable(at - now), ...bytes)
    now = at
  }
  const header = chunk('MThd', [0, 0, 0, 1, TICKS >> 8, TICKS & 0xff])
  return Buffer.from([...header, ...chunk('MTrk', [...track, 0, 0xff, 0x2f, 0])])
}
