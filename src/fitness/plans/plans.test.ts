/*
 * Checks how `joinPlan` puts a plan together from its outline, the activities and the
 * subcategories of the cards. The data is kept small, and the titles of the activities are their
 * indexes, so the expected lists show which activity went where.
 */
import type { PlanOutline } from '#/fitness/plans/slice'
import { joinPlan } from '#/fitness/plans/tasks'

/**
 * "Week 1" is also the beginning of "Week 10", so comparing only the start of the titles would put
 * activity 1 into both weeks.
 */
const events = ['Week 1', 'Week 10', 'Week 1'].map((title, index) => ({
  title: `${index}`,
  fitnessWeek: { title },
}))

const card = { id: 1, name: 'Core', slug: 'core' }
const subcategories = [
  {
    id: 7,
    name: 'Front',
    slug: 'front',
    workoutCard: card,
    workoutCardExercises: [
      { id: 1, slug: 'push-ups', name: 'Push-ups', sets: 2 },
      { id: 2, slug: 'plank', name: 'Plank', sets: 1 },
    ],
  },
]

const join = (plan: Omit<PlanOutline, 'id'>) => joinPlan({ id: 1, ...plan }, events, subcategories)

test('weeks get their activities, and cards their exercises, one for each set', () => {
  const { fitnessWeeks } = join({ fitnessWeeks: [{ title: 'Week 1' }, { title: 'Week 10' }] })
  expect(fitnessWeeks?.map((week) => week.fitnessEvents.map(({ title }) => title))).toEqual([
    ['0', '2'],
    ['1'],
  ])

  // The second card differs from the first only in its id and gets no exercises, so cards have to
  // be matched by id and not by slug or name.
  const { workoutCards } = join({ fitnessWeeks: [], workoutCards: [card, { ...card, id: 2 }] })
  const exercises = workoutCards?.map((each) =>
    each.workoutCardSubcategories.flatMap(({ workoutCardExercises }) =>
      workoutCardExercises.map(({ slug, name }) => `${slug}: ${name}`),
    ),
  )
  // Two sets of push-ups become two entries with numbered slugs and names; the single set of the
  // plank keeps its own.
  expect(exercises).toEqual([
    ['push-upsSet1: Push-ups - Set 1', 'push-upsSet2: Push-ups - Set 2', 'plank: Plank'],
    [],
  ])
  expect(() => join({ title: 'Empty' })).toThrow('neither weeks nor cards')
})
