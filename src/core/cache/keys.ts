import { config } from '#/core/config/config'

const version = config.features.useNewCms ? '_V2' : ''

export const ACHIEVEMENTS_KEY = `ACHIEVEMENTS${version}`
export const APP_QUESTIONS_KEY = `APP_QUESTIONS${version}`
export const CHAIN_OF_COMMAND_KEY = `CHAIN_OF_COMMAND${version}`
export const CHANNELS_KEY = `CHANNELS${version}`
const EVENTS_KEY = `EVENTS${version}`
export const FAQ_CATEGORIES_KEY = `FAQ_CATEGORIES${version}`
export const GAMES_KEY = `GAMES${version}`
export const HEIGHT_AND_WEIGHTS_KEY = `HEIGHT_AND_WEIGHTS${version}`
export const BRENNICK_POI_KEY = `BRENNICK_POI${version}`
export const NEWS_KEY = `NEWS${version}`
export const OTHER_LINKS_KEY = `ATP/OTHER_LINKS${version}`
export const OTS_MODULES_KEY = 'OTS_MODULES_V2'
export const PACKING_LIST_KEY = `PACKING_LIST${version}`
export const PERSONAL_FINANCES_KEY = `PERSONAL_FINANCES${version}`
export const QUESTIONS_KEY = `QUESTIONS${version}`
export const RELIGIOUS_SERVICE_CATEGORIES_KEY = `RELIGIOUS_SERVICES_CATEGORIES${version}`
export const RELIGIOUS_SERVICE_INFO_KEY = `RELIGIOUS_SERVICES_INFO${version}`
const TAGS_KEY = `TAGS${version}`
export const TRAINING_SCHEDULE_KEY = `TRAINING_SCHEDULE_KEY${version}`
export const FITNESS_EVENTS_KEY = `FITNESS_EVENTS_KEY${version}`
const FRONT_PAGE_KEY = `FRONT_PAGE_KEY${version}`
export const WORKOUT_CARD_SUBCATEGORIES_KEY = `WORKOUT_CARD_SUBCATEGORIES_KEY${version}`
export const SECONDARY_SOURCES_KEY = `SECONDARY_SOURCES_KEY${version}`

/** Prefixes, followed by "_" and the chat's id. */
export const CHAT_KEY = `CHAT${version}`
export const CHATROOM_USERS_KEY = `CHATROOM_USERS${version}`

export const LOCAL_FITNESS_PROGRAMS = 'LOCAL_FITNESS_PROGRAMS'
export const LOCAL_IFT_REQUIREMENTS = 'LOCAL_IFT_REQUIREMENTS'

/** What the user's "Clear Cache" removes. */
export const CACHE_KEYS = [
  ACHIEVEMENTS_KEY,
  APP_QUESTIONS_KEY,
  CHAIN_OF_COMMAND_KEY,
  CHANNELS_KEY,
  EVENTS_KEY,
  FAQ_CATEGORIES_KEY,
  GAMES_KEY,
  HEIGHT_AND_WEIGHTS_KEY,
  BRENNICK_POI_KEY,
  NEWS_KEY,
  OTHER_LINKS_KEY,
  OTS_MODULES_KEY,
  PACKING_LIST_KEY,
  PERSONAL_FINANCES_KEY,
  QUESTIONS_KEY,
  RELIGIOUS_SERVICE_CATEGORIES_KEY,
  RELIGIOUS_SERVICE_INFO_KEY,
  TAGS_KEY,
  TRAINING_SCHEDULE_KEY,
  FITNESS_EVENTS_KEY,
  FRONT_PAGE_KEY,
  WORKOUT_CARD_SUBCATEGORIES_KEY,
  CHAT_KEY,
  CHATROOM_USERS_KEY,
]
