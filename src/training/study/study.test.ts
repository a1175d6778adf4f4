/*
 * Checks that the answer index still points at the right choice by comparing texts, so the test
 * holds in whatever order questions and choices come.
 */
import type { Question } from '#/training/records'
import { createQuizDeck } from '#/training/study/quizDeck'

test('a quiz keeps the right choice of each question, and leaves out those without one', () => {
  const question = (slug: string, answer: number): Question => ({
    slug,
    answer,
    question: slug,
    choices: ['a', 'b', 'c'],
  })
  // With three choices the last index is 2, so the answer 3 points past the end.
  const deck = createQuizDeck([question('one', 2), question('broken', 3), question('two', 0)])
  const answers = deck.map(({ slug, choices, answer }) => [slug, choices[answer]])
  expect(Object.fromEntries(answers)).toEqual({ one: 'c', two: 'a' })
})
