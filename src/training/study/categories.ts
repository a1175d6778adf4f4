/*
 * Defines fixed categories in the shape StudyLinks takes; the slug selects the questions on the
 * opened page, and the display name is for showing.
 */
import type { QuestionCategory } from '#/training/records'

const category = (categorySlug: string, displayName: string): QuestionCategory => ({
  categorySlug,
  displayName,
})

/** The categories that pages lead to. */
export const studyCategories = {
  corwensCreed: category('corwensCreed', "THE CORWEN'S CREED"),
  coreValues: category('coreValues', 'CORE VALUES'),
  chainOfCommand: category('chainOfCommand', 'CHAIN OF COMMAND'),
  militaryTime: category('militaryTime', 'MILITARY TIME'),
  rank: category('rank', 'RANK'),
}
