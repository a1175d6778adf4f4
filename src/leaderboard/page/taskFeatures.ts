import { HOME_TAB_ROUTES, NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'

/** The screen that a task leads to, below the navigators around it. */
type Path = readonly [string, ...string[]]

interface Feature {
  path: Path
  place: string
}

const { HOME_TAB, MENU_TAB } = TAB_ROUTES
const N = NAV_ROUTES

const homeTab = (name: string): Path => [HOME_TAB, N.HOME_PAGE, name]

/** Where tasks are done, by what their type contains: the first match counts. */
const features: [part: string, path: Path, place: string][] = [
  ['Career', homeTab(HOME_TAB_ROUTES.CAREERS), 'Careers'],
  ['quizzes', [MENU_TAB, N.QUIZ_MENU_PAGE], 'Quizzes'],
  ['takeXQuiz', [MENU_TAB, N.QUIZ_MENU_PAGE], 'Quizzes'],
  ['Cards', [MENU_TAB, N.FLASH_CARDS_MENU_PAGE], 'Flash Cards'],
  ['FAQ', homeTab(HOME_TAB_ROUTES.FAQ), 'FAQs'],
  ['workout', [MENU_TAB, N.FITNESS_PLAN_SELECTION_PAGE], 'Training'],
  ['weekXBmt', [N.ABOUT_BMT_PAGE], 'Basic Training'],
  ['moduleXOTS', [MENU_TAB, N.OFFICER_TRAINING_SCHOOL_PAGE], 'Officer Training School'],
  ['exploreBrennick', [N.BRENNICK_PAGE], 'Explore Brennick'],
  ['sharePhoto', [N.BMT_SEARCH], 'BMT Flight'],
  ['playGame', homeTab(HOME_TAB_ROUTES.GAMES), 'Games Tab'],
]

export function getTaskFeatures(type: string): Feature | undefined {
  const [, path, place] = features.find(([part]) => type.includes(part)) ?? []
  return path && place ? { path, place } : undefined
}
