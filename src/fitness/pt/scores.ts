import type { PTHistoryEntry } from '#/training/records'

/** "12.6", and "20" instead of "20.0". */
export const getScoreDisplayString = (points: number | undefined) =>
  String(Math.round((points ?? 0) * 10) / 10)

/** "13:36" for 816 seconds. */
export const secondsToMinutesString = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`

/** The components of a score, each with the most points that it can earn. */
export const components = [
  { key: 'waist', scoreKey: 'waistScore', label: 'WAIST', name: 'Waist', most: 20 },
  { key: 'run', scoreKey: 'runScore', label: 'RUN', name: 'Run', most: 60 },
  { key: 'pushUps', scoreKey: 'pushUpsScore', label: 'PUSH-UP', name: 'Push Up', most: 10 },
  { key: 'sitUps', scoreKey: 'sitUpsScore', label: 'SIT-UP', name: 'Sit Up', most: 10 },
] as const satisfies readonly {
  key: keyof PTHistoryEntry
  scoreKey: keyof PTHistoryEntry
  label: string
  name: string
  most: number
}[]
