import type { Question } from '#/training/records'
import { createQuizDeck } from '#/training/study/quizDeck'
import { shuffled } from '#/training/study/shuffle'

afterEach(() => jest.restoreAllMocks())

test('every order of a list is equally likely', () => {
  // All that the three picks for four entries can be.
  const orders = new Set<string>()
  for (const first of [0, 1, 2, 3])
    for (const second of [0, 1, 2])
      for (const third of [0, 1]) {
        const picks = [first / 4, second / 3, third / 2]
        jest.spyOn(Math, 'random').mockImplementation(() => picks.shift() ?? 0)
        orders.add(shuffled(['a', 'b', 'c', 'd']).join(''))
      }
  expect(orders.size).toBe(24)
})

test('a quiz keeps the right choice of each question, and leaves out those without one', () => {
  const question = (slug: string, answer: number): Question => ({
    slug,
    answer,
    question: slug,
    choices: ['a', 'b', 'c'],
  })
  const deck = createQuizDeck([question('one', 2), question('broken', 3), question('two', 0)])
  const answers = deck.map(({ slug, choices, answer }) => [slug, choices[answer]])
  expect(Object.fromEntries(answers)).toEqual({ one: 'c', two: 'a' })
})
