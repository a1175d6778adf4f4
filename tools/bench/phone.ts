import { buildAndroidScript } from '../bundles.ts'
import { MODULE_BUDGET } from '../phone/moduleBudget.ts'
import { openOnPhone, type User } from '../phone/openOnPhone.ts'
import { type Figure, FLOOR_APP, type Measure, median } from './measure.ts'

const RUNS = 9

/** What an Android phone does from the start until there is something to press. */
export const phone: Measure = async () => {
  const app = await buildAndroidScript()
  const floor = await buildAndroidScript(FLOOR_APP)

  const rows = async (who: string, user: User): Promise<Figure[]> => {
    let modules = 0
    const first: number[] = []
    const least: number[] = []
    // In turns, so that whatever else the machine does slows both alike; the first is not counted.
    for (let run = 0; run <= RUNS; run++) {
      const opened = await openOnPhone(app, user)
      modules = opened.modules
      first.push(opened.work)
      least.push((await openOnPhone(floor, user)).work)
    }
    const work = { app: median(first.slice(1)), floor: median(least.slice(1)) }
    return [
      { name: `Processor time for a phone's first screen, ${who}`, unit: 'ms', ...work },
      { name: 'Modules that run until then', unit: '', app: modules, goal: MODULE_BUDGET[user] },
    ]
  }
  return [...(await rows('signed out', 'signedOut')), ...(await rows('signed in', 'signedIn'))]
}
