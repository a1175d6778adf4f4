import {
  type PTScoreTable,
  pushUpScores,
  runScores,
  sitUpScores,
  waistSizeScores,
} from '#/fitness/ptScoreTables'
import type { PTData, PTHistoryEntry, PTScore } from '#/training/records'

/** Slower than any limit. */
const UNREADABLE_RUN_TIME = 10_000

const LOWEST_PASSING_TOTAL = 75

/** Reads "12:30". A single digit behind the colon counts tens of seconds. */
export function convertRunTimeToSeconds(run?: string | null): number {
  const [minutes = '', seconds = ''] = run?.split(':') ?? []
  const time =
    Number.parseInt(minutes, 10) * 60 + Number.parseInt(seconds.padEnd(2, '0').slice(0, 2), 10)
  return Number.isNaN(time) ? UNREADABLE_RUN_TIME : time
}

type Measured = Omit<PTData, 'run'> & { runTime: number }

const ascending = (record: object) => Object.keys(record).sort((a, b) => Number(a) - Number(b))

/**
 * The points for one measurement, and the limits of the member's age and gender: `max` is the largest
 * waist or run time that passes, `min` the smallest count.
 */
function getScoreFromPtData(
  ptData: Measured,
  field: 'waist' | 'runTime' | 'pushUps' | 'sitUps',
  table: PTScoreTable,
) {
  const half = table[ptData.gender === 'm' ? 'male' : 'female']
  const age = Number.parseInt(ptData.age, 10)
  const bracket = ascending(half).find((highest) => Number(highest) >= age)
  const points = bracket && half[bracket]
  if (!points) throw new Error('Enter a valid age')

  const value = Number.parseFloat(String(ptData[field]))
  const thresholds = ascending(points)
  const reached = thresholds.find((threshold) => Number(threshold) >= value) ?? thresholds.at(-1)
  return {
    // Push-ups entered as "-" would earn the full points of the largest threshold.
    score: Number.isNaN(value) ? 0 : (points[reached ?? ''] ?? 0),
    max: Number(thresholds.at(-2)),
    min: Number(thresholds[1]),
  }
}

/** An empty text is no number either: as 0 it would pass as a small waist. */
const toNumber = (text: string) => (text.trim() ? Number(text) : Number.NaN)

/** Throws for an age that the tables don't cover. */
export function scorePT(ptData: PTData, time: number): PTScore {
  const measured = { ...ptData, runTime: convertRunTimeToSeconds(ptData.run) }
  const waist = getScoreFromPtData(measured, 'waist', waistSizeScores)
  const run = getScoreFromPtData(measured, 'runTime', runScores)
  const pushUps = getScoreFromPtData(measured, 'pushUps', pushUpScores)
  const sitUps = getScoreFromPtData(measured, 'sitUps', sitUpScores)

  const score = {
    waist: toNumber(ptData.waist),
    waistScore: waist.score,
    waistMax: waist.max,
    run: ptData.run,
    runTime: measured.runTime,
    runScore: run.score,
    runMax: run.max,
    pushUps: toNumber(ptData.pushUps),
    pushUpsScore: pushUps.score,
    pushUpsMin: pushUps.min,
    sitUps: toNumber(ptData.sitUps),
    sitUpsScore: sitUps.score,
    sitUpsMin: sitUps.min,
    total: sumOfTenths(waist.score, run.score, pushUps.score, sitUps.score),
  }
  const pass =
    score.total >= LOWEST_PASSING_TOTAL &&
    score.waist <= score.waistMax &&
    score.runTime <= score.runMax &&
    score.pushUps >= score.pushUpsMin &&
    score.sitUps >= score.sitUpsMin
  return { ...score, pass, time }
}

/** Avoids floating-point errors: 14.4 + 42.3 + 9.5 + 8.8 is less than 75. */
const sumOfTenths = (...points: number[]) =>
  points.reduce((sum, each) => sum + Math.round(each * 10), 0) / 10

/** What the history keeps of a score. */
export const historyEntryOf = ({
  waistMax,
  runTime,
  runMax,
  pushUpsMin,
  sitUpsMin,
  ...entry
}: PTScore): PTHistoryEntry => entry
