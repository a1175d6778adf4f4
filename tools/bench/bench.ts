import { androidSize } from './androidSize.ts'
import type { Figure, Measure } from './measure.ts'
import { opening } from './opening.ts'

// What the app costs beside the least it could, both measured now and on this machine. Name a row's
// measure to take only that one: `npm run bench -- opening`.

const measures: Record<string, Measure> = { opening, androidSize }

const asked = process.argv.slice(2)
const unknown = asked.find((name) => !measures[name])
if (unknown) throw new Error(`No measure ${unknown}; there are ${Object.keys(measures).join(', ')}`)

const figures: Figure[] = []
for (const [name, measure] of Object.entries(measures)) {
  if (asked.length === 0 || asked.includes(name)) figures.push(...(await measure()))
}

const rows = figures.map(({ name, unit, app, floor, goal }) => [
  name,
  `${app.toFixed(0)} ${unit}`,
  `${floor.toFixed(0)} ${unit}`,
  (app / floor).toFixed(2),
  goal ? `${goal}${app / floor > goal ? '  missed' : ''}` : '',
])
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
