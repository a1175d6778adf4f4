import { leagueTiers } from '#/leaderboard/records'

const suffixes = new Map([
  [1, 'st'],
  [2, 'nd'],
  [3, 'rd'],
])

/** 1st, 2nd, 3rd, 4th, but 11th. */
export function withOrdinalSuffix(place: number) {
  const isTeen = Math.floor((place % 100) / 10) === 1
  return `${place}${(!isTeen && suffixes.get(place % 10)) || 'th'}`
}

/** Whether a member has moved to another league, from one week to the next. */
export function getResultText(previous?: string, current?: string) {
  if (!previous || !current) return ''
  const change = leagueTiers.indexOf(current) - leagueTiers.indexOf(previous)
  const goOn = 'Please try again this week. You can do it!'
  if (change > 0) return `Congratulations! You've advanced to ${current} league. Keep it up!`
  if (change < 0) return `Unfortunately, you have been dropped to ${current} league. ${goOn}`
  return `You didn't advance out of ${previous} league. ${goOn}`
}
