import { shuffle } from '#/core/utils/shuffle'
import type { Question } from '#/training/records'

function shuffleChoicesForQuestion(question: Question): Question {
  const choices = shuffle(question.choices)
  return { ...question, choices, answer: choices.indexOf(question.choices[question.answer] ?? '') }
}

/**
 * The questions of a quiz and their choices, each in random order. A question whose answer is none of
 * its choices is left out: it could not be passed.
 */
export const createQuizDeck = (questions: readonly Question[]): Question[] =>
  shuffle(questions.filter(({ choices, answer }) => answer in choices)).map(
    shuffleChoicesForQuestion,
  )
