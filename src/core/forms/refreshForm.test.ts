import { createForm } from 'final-form'
import { markSaved, refreshForm } from '#/core/forms/refreshForm'

type Values = { name?: string; school?: string | null; jobs?: { title: string }[] | null }

function open(initialValues: Values, typed: Values) {
  const form = createForm<Values>({ initialValues, onSubmit: () => undefined })
  for (const name of ['name', 'school', 'jobs'] as const)
    form.registerField(name, () => undefined, {})
  for (const [name, value] of Object.entries(typed)) form.change(name as keyof Values, value)
  const state = () => {
    const { values, dirtyFields } = form.getState()
    return [values, Object.keys(dirtyFields ?? {})]
  }
  return { form, state }
}

const cook = { title: 'Cook' }
const pilot = { title: 'Pilot' }
const clerk = { title: 'Clerk' }

test.each<[string, Values, Values, Values, Values, string[]]>([
  ['what nobody touched is new', { name: 'Ann' }, {}, { name: 'Bea' }, { name: 'Bea' }, []],
  [
    'what was typed stays, and stays unsaved',
    { name: 'Ann', school: 'Elm' },
    { name: 'Anna' },
    { name: 'Bea', school: 'Oak' },
    { name: 'Anna', school: 'Oak' },
    ['name'],
  ],
  [
    'even once the backend has it',
    { name: 'Ann' },
    { name: 'Bea' },
    { name: 'Bea' },
    { name: 'Bea' },
    ['name'],
  ],
  [
    'what was emptied stays empty',
    { school: 'Elm' },
    { school: '' },
    { school: 'Oak' },
    { school: '' },
    ['school'],
  ],
  [
    'a list that was loaded late joins what was added',
    { jobs: null },
    { jobs: [cook] },
    { jobs: [pilot, clerk] },
    { jobs: [cook, pilot, clerk] },
    ['jobs'],
  ],
  [
    'entries removed elsewhere go, and those removed here stay away',
    { jobs: [cook, pilot] },
    { jobs: [pilot] },
    { jobs: [cook, clerk] },
    { jobs: [clerk] },
    ['jobs'],
  ],
])('%s', (_, before, typed, loaded, values, dirty) => {
  const { form, state } = open(before, typed)
  refreshForm(form, loaded)
  expect(state()).toEqual([expect.objectContaining(values), dirty])
})

test.each([
  ['saved', [cook]],
  ['sent, and perhaps saved,', null],
])('an entry that was %s and then changed again is there once', (_, told) => {
  const { form, state } = open({ jobs: null }, { jobs: [cook] })
  refreshForm(form, { jobs: told })
  form.change('jobs', [pilot])
  refreshForm(form, { jobs: [cook] })
  expect(state()).toEqual([{ jobs: [pilot] }, ['jobs']])
})

test('after a save only what was typed since is unsaved', () => {
  const { form, state } = open({ name: 'Ann' }, { name: 'bea', school: 'Elm' })
  const sent = form.getState().values
  form.change('school', 'Oak')
  markSaved(form, { name: 'BEA', school: 'Elm' }, sent)
  expect(state()).toEqual([{ name: 'BEA', school: 'Oak' }, ['school']])
})
