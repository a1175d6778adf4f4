/*
 * Builds the Android bundle twice, for the app and then for the floor app, and gives both file
 * sizes in thousands of bytes.
 */
import { statSync } from 'node:fs'
import { buildForPhones } from '../bundles.ts'
import { FLOOR_APP, type Measure } from './measure.ts'

async function kilobytes(alone?: string): Promise<number> {
  const bundles = await buildForPhones(['android'], alone)
  return statSync(bundles.get('android') ?? '').size / 1000
}

export const androidSize: Measure = async () => [
  {
    name: 'Android bytecode',
    unit: 'kB',
    app: await kilobytes(),
    floor: await kilobytes(FLOOR_APP),
    goal: 2,
  },
]
