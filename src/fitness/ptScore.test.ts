import { convertRunTimeToSeconds, scorePT } from '#/fitness/ptScore'
import type { PTData } from '#/training/records'

const best: PTData = {
  age: '25',
  gender: 'm',
  waist: '32',
  run: '9:12',
  pushUps: '67',
  sitUps: '58',
}

test.each<[string, Partial<PTData>, object]>([
  ['full points', {}, { total: 100, pass: true }],
  [
    'exactly 75',
    { waist: '38', run: '13:36', pushUps: '62', sitUps: '51' },
    { total: 75, pass: true },
  ],
  [
    'a value between two thresholds',
    { waist: '39.2' },
    { waistScore: 0, waistMax: 39, pass: false },
  ],
  [
    'the limits themselves',
    { waist: '39', pushUps: '33' },
    { waistScore: 12.6, pushUpsScore: 5, pass: true },
  ],
  ['one push-up too few', { pushUps: '32' }, { pushUpsScore: 0, pushUpsMin: 33, pass: false }],
  ['a second too slow', { run: '13:37' }, { runScore: 0, runMax: 816, pass: false }],
  ['more than the table holds', { pushUps: '120', waist: '28' }, { total: 100 }],
  ['the next bracket', { age: '30', run: '14:00' }, { runScore: 39.3, runMax: 840 }],
  ['the other half', { gender: 'f', run: '10:23' }, { runScore: 60, waistMax: 35.5 }],
  ['a waist that is no number', { waist: '32x' }, { waistScore: 20, pass: false }],
  ['no waist', { waist: '' }, { waistScore: 0, total: 80, pass: false }],
  ['push-ups that are no number', { pushUps: '-' }, { pushUpsScore: 0, total: 90, pass: false }],
])('PT score: %s', (_, changes, expected) => {
  expect(scorePT({ ...best, ...changes }, 1)).toMatchObject(expected)
})

test.each(['100', '', 'x'])('an age of "%s" has no bracket', (age) => {
  expect(() => scorePT({ ...best, age }, 1)).toThrow('Enter a valid age')
})

test.each([
  ['9:12', 552],
  ['9:5', 590],
  ['9', 540],
  ['9:', 540],
  ['9:123', 552],
  ['1:75', 135],
  ['', 10_000],
  ['a:10', 10_000],
])('a run of "%s" takes %i seconds', (run, seconds) => {
  expect(convertRunTimeToSeconds(run)).toBe(seconds)
})
