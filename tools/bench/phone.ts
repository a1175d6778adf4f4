import { buildAndroidScript } from '../bundles.ts'
import { openOnPhone, type User } from '../phone/openOnPhone.ts'
import { type Figure, FLOOR_APP, type Measure, median } from './measure.ts'

const RUNS = 9

/** What an Android phone computes from the start until there is something to press. */
export const phone: Measure = async () => {
  const app = await buildAndroidScript()
  const floor = await buildAndroidScript(FLOOR_APP)

  const row = async (name: string, user: User): Promise<Figure> => {
    const first: number[] = []
    const least: number[] = []
    // In turns, so that whatever else the machine does slows both alike; the first is not counted.
    for (let run = 0; run <= RUNS; run++) {
      first.push((await openOnPhone(app, user)).work)
      least.push((await openOnPhone(floor, user)).work)
    }
    return { name, unit: 'ms', app: median(first.slice(1)), floor: median(least.slice(1)) }
  }
  return [
    await row('Processor time for the first screen of an Android phone', 'nobody'),
    await row('The same for somebody signed in', 'somebody'),
  ]
}
