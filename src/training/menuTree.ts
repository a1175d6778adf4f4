/*
 * Builds the menu of the training area as a tree of plain objects: leaves carry the route to open,
 * groups carry children. The branches are constants made once when the module loads, and the
 * selector at the end puts them in display order. Only the fitness branch depends on
 * circumstances, so it alone is filtered, by a feature setting and by whether a user is logged in.
 * The result changes identity only when the user does.
 */
import { createSelector } from 'reselect'
import { config } from '#/core/config/config'
import { NAV_ROUTES as N, type RouteName } from '#/core/navigation/routes'
import { loggedInUserSelector } from '#/profile/selectors'
import type { ResourceCategory } from '#/training/records'

/**
 * The view is what marks a leaf: the list page opens it directly, where a node without one leads
 * to a further list.
 */
const page = (id: string, name: string, view: RouteName): ResourceCategory => ({ id, name, view })

/**
 * Has no declared return type, so that subCategories is known to be present; as a ResourceCategory
 * it would be optional, and the filter below would need a check.
 */
const group = (id: string, name: string, ...subCategories: ResourceCategory[]) => ({
  id,
  name,
  subCategories,
})

const gettingStarted = group(
  'GETTING_STARTED',
  'Getting Started',
  page('APPLICANT_RIGHTS', 'Applicant Rights', N.APPLICANT_RIGHTS_PAGE),
  page('PACKING_LIST', 'Packing List', N.PACKING_LIST_PAGE),
  page('CLEARANCE_IMPACTS', 'Clearance Impacts', N.CLEARANCE_IMPACTS_PAGE),
)

const fitness = group(
  'FITNESS_HEALTH_WELLBEING',
  'Fitness, Health & Well-Being',
  group(
    'TRAINING',
    'Training',
    page('FITNESS_PLANS', 'Fitness Plans', N.FITNESS_PLAN_SELECTION_PAGE),
    page(
      'PHYSICAL_ACTIVITY_ROUTINES',
      'Physical Activity Routines',
      N.PHYSICAL_ACTIVITY_ROUTINES_PAGE,
    ),
    page('FITNESS_STANDARDS', 'Fitness Standards', N.FITNESS_STANDARDS_PAGE),
    page('COUNT_TO_BMT_VIDEOS', 'Couch to BMT Videos', N.COUCH_TO_BMT_VIDEOS_PAGE),
  ),
  page('IFT_INSTRUCTION', 'Initial Fitness Test (IFT)', N.IFT_INSTRUCTION_PAGE),
  page('PT_CALCULATOR', 'PT Calculator', N.PT_CALCULATOR_PAGE),
  page('WEIGHT_TRACKING', 'Weight Tracking', N.WEIGHT_TRACKING_PAGE),
  page('TIMER', 'Timer', N.TIMER_PAGE),
  page('STOPWATCH', 'Stopwatch', N.STOPWATCH_PAGE),
  page('NUTRITION', 'Nutrition', N.NUTRITION_PAGE),
  page('RELIGIOUS_SERVICES', 'Religious Services', N.RELIGIOUS_SERVICES_PAGE),
)

const drills = group(
  'DRILLS',
  'Drills',
  page('FACING_MOVEMENT', 'Facing Movements', N.FACING_MOVEMENTS_PAGE),
  page('PARADE_REST', 'Parade Rest', N.PARADE_REST_PAGE),
  page('POSITION_OF_ATTENTION', 'Position of Attention', N.POSITION_OF_ATTENTION_PAGE),
  page('SALUTE', 'Salute', N.SALUTE_PAGE),
)

const memoryWork = group(
  'MEMORY_WORK',
  'Memory Work',
  page('REPORTING_STATEMENT', 'Reporting Statement', N.REPORTING_STATEMENT_PAGE),
  page('CORE_VALUES', 'Core Values', N.CORE_VALUES_PAGE),
  page('CORWENS_CREED', "Corwen's Creed", N.CORWENS_CREED_PAGE),
  page('VALDREN_SONG', 'Valdren Song', N.VALDREN_SONG_PAGE),
  page('RANKS', 'Ranks', N.RANKS_PAGE),
  page('CHAIN_OF_COMMAND', 'Chain of Command', N.CHAIN_OF_COMMAND_PAGE),
  page('MILITARY_TIME', 'Military Time', N.MILITARY_TIME_PAGE),
  page('FLASH_CARDS', 'Flash Cards', N.FLASH_CARDS_MENU_PAGE),
  page('QUIZZES', 'Quizzes', N.QUIZ_MENU_PAGE),
)

const finances = group(
  'FINANCES',
  'Finances',
  page('MONEY_TIPS', 'Money Tips', N.MONEY_TIPS_PAGE),
  page('PERSONAL_FINANCE_INFO', 'Personal Finance Info', N.PERSONAL_FINANCES_PAGE),
)

const otherLinks = page('OTHER_LINKS', 'Other Links', N.OTHER_LINKS_PAGE)

/** The pages of the area, as the landing page and its lists offer them. */
export const selectAwaitingTrainingCategories = createSelector(
  loggedInUserSelector,
  (user): ResourceCategory[] => {
    // Each entry is an id to hide or false. With the option off and a user logged in this is
    // ['IFT_INSTRUCTION', false]; ids are strings, so false matches none of them.
    const hidden = [!config.features.showIftOption && 'IFT_INSTRUCTION', !user && 'WEIGHT_TRACKING']
    // Looks at the direct children only. An id inside the nested Training group would not be found
    // here.
    const subCategories = fitness.subCategories.filter(({ id }) => !hidden.includes(id))
    // The copy leaves the shared fitness constant whole, so an entry hidden for a guest is back
    // once someone logs in.
    return [gettingStarted, { ...fitness, subCategories }, drills, memoryWork, finances, otherLinks]
  },
)
