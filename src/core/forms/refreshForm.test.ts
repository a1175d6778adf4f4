/*
 * Checks how loaded or saved values are combined with what the user typed in a real form without a
 * user interface. `open` creates the form and types into it, and `state` returns the values with
 * the names of the dirty fields, so that a wrong initial value shows up as a wrong dirty state.
 */
import { createForm } from 'final-form'
import { markSaved, refreshForm } from '#/core/forms/refreshForm'

type Values = { name?: string; school?: string | null; jobs?: { title: string }[] | null }

function open(initialValues: Values, typed: Values) {
  const form = createForm<Values>({ initialValues, onSubmit: () => undefined })
  // The form reports dirty state for registered fields only.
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

// After the title come the initial values, the typed ones, the loaded ones, the expected values
// and the dirty fields. In the last case cook was removed here and pilot elsewhere, so of the
// three entries only the new clerk is left.
test.each<[string, Values, Values, Values, Values, string[]]>([
  ['replaces an unchanged field', { name: 'Ann' }, {}, { name: 'Bea' }, { name: 'Bea' }, []],
  [
    'keeps a changed field and its dirty state',
    { name: 'Ann', school: 'Elm' },
    { name: 'Anna' },
    { name: 'Bea', school: 'Oak' },
    { name: 'Anna', school: 'Oak' },
    ['name'],
  ],
  [
    'keeps a field dirty when the loaded value equals the typed one',
    { name: 'Ann' },
    { name: 'Bea' },
    { name: 'Bea' },
    { name: 'Bea' },
    ['name'],
  ],
  [
    'keeps a cleared field empty',
    { school: 'Elm' },
    { school: '' },
    { school: 'Oak' },
    { school: '' },
    ['school'],
  ],
  [
    'merges a list that loads after entries were added',
    { jobs: null },
    { jobs: [cook] },
    { jobs: [pilot, clerk] },
    { jobs: [cook, pilot, clerk] },
    ['jobs'],
  ],
  [
    'removes the entries that were removed here or elsewhere',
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

// The first refresh records that the form held cook. When cook arrives in the second load, it is
// therefore known as an entry of this form that was since replaced, and not added beside pilot.
test.each([
  ['saved', [cook]],
  ['sent without a response', null],
])('does not duplicate an entry that was %s and then changed', (_, loaded) => {
  const { form, state } = open({ jobs: null }, { jobs: [cook] })
  refreshForm(form, { jobs: loaded })
  form.change('jobs', [pilot])
  refreshForm(form, { jobs: [cook] })
  expect(state()).toEqual([{ jobs: [pilot] }, ['jobs']])
})

test('after a save only later changes are dirty', () => {
  const { form, state } = open({ name: 'Ann' }, { name: 'bea', school: 'Elm' })
  // Taken before the school changes, so that `markSaved` can tell later typing from what was sent:
  // the name takes the saved spelling, while Oak stays dirty.
  const sent = form.getState().values
  form.change('school', 'Oak')
  markSaved(form, { name: 'BEA', school: 'Elm' }, sent)
  expect(state()).toEqual([{ name: 'BEA', school: 'Oak' }, ['school']])
})
