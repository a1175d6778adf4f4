/*
 * Runs the chosen measures one after another, so that none disturbs the next, and prints their
 * figures as one aligned table. An unknown name stops it before anything is measured.
 */
import { androidSize } from './androidSize.ts'
import { chat } from './chat.ts'
import { idle } from './idle.ts'
import { referralLog } from './leads.ts'
import type { Figure, Measure } from './measure.ts'
import { memory } from './memory.ts'
import { opening } from './opening.ts'
import { phone } from './phone.ts'
import { photos } from './photos.ts'
import { scrolling } from './scrolling.ts'
import { store } from './store.ts'
import { tabs } from './tabs.ts'

// What the app costs beside the least it could, both measured now and on this machine. Name a row's
// measure to take only that one: `npm run bench -- opening`.

const measures: Record<string, Measure> = {
  opening,
  phone,
  androidSize,
  store,
  scrolling,
  photos,
  chat,
  referralLog,
  tabs,
  memory,
  idle,
}

const names = process.argv.slice(2)
const unknown = names.find((name) => !measures[name])
if (unknown) throw new Error(`No measure ${unknown}; there are ${Object.keys(measures).join(', ')}`)

const figures: Figure[] = []
// Rows follow the order of the table above, whatever the order of the names given.
for (const [name, measure] of Object.entries(measures)) {
  if (names.length === 0 || names.includes(name)) figures.push(...(await measure()))
}

const rows = figures.map(({ name, unit, app, floor, goal }) => {
  // Below ten a fraction keeps three decimals: 1.5 ms gives "1.500 ms", while 12.4 ms gives "12
  // ms".
  const amount = (value: number) =>
    `${value.toFixed(value < 10 && !Number.isInteger(value) ? 3 : 0)} ${unit}`.trim()
  // With a floor the goal is a ratio: 300 ms over 200 ms is 1.5, which misses a goal of 1.2.
  // Without one, the figure itself is held against the goal.
  const judged = floor === undefined ? app : app / floor
  const limit = floor === undefined ? amount : String
  return [
    name,
    amount(app),
    floor === undefined ? '' : amount(floor),
    floor === undefined ? '' : judged.toFixed(2),
    goal !== undefined ? `${limit(goal)}${judged > goal ? '  missed' : ''}` : '',
  ]
})
const table = [['', 'Vantor', 'floor', 'times', 'goal'], ...rows]
const widths = table[0]?.map((_, column) =>
  Math.max(...table.map((row) => row[column]?.length ?? 0)),
)
for (const row of table) {
  const cells = row.map((cell, column) => {
    const width = widths?.[column] ?? 0
    return column === 0 || column === 4 ? cell.padEnd(width) : cell.padStart(width)
  })
  console.log(cells.join('  ').trimEnd())
}
