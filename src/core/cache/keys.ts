/*
 * Defines the names under which content is cached, and gathers those that clearing the cache
 * removes. The list fills up while the module loads, as each `clearable` call adds its key and
 * returns it for the constant.
 */
import { config } from '#/core/config/config'

/**
 * The suffix keeps content of the two systems apart: "NEWS" with the old one, "NEWS_V2" with the
 * new.
 */
const version = config.features.useNewCms ? '_V2' : ''

/** What the user's "Clear Cache" removes. */
export const CACHE_KEYS: string[] = []

/** Adds a key to `CACHE_KEYS`. Those without a constant are only cleared, never written. */
function clearable(key: string) {
  CACHE_KEYS.push(key)
  return key
}

export const ACHIEVEMENTS_KEY = clearable(`ACHIEVEMENTS${version}`)
export const APP_QUESTIONS_KEY = clearable(`APP_QUESTIONS${version}`)
export const CHAIN_OF_COMMAND_KEY = clearable(`CHAIN_OF_COMMAND${version}`)
export const CHANNELS_KEY = clearable(`CHANNELS${version}`)
clearable(`EVENTS${version}`)
export const FAQ_CATEGORIES_KEY = clearable(`FAQ_CATEGORIES${version}`)
export const GAMES_KEY = clearable(`GAMES${version}`)
export const HEIGHT_AND_WEIGHTS_KEY = clearable(`HEIGHT_AND_WEIGHTS${version}`)
export const BRENNICK_POI_KEY = clearable(`BRENNICK_POI${version}`)
export const NEWS_KEY = clearable(`NEWS${version}`)
export const OTHER_LINKS_KEY = clearable(`ATP/OTHER_LINKS${version}`)
/**
 * The suffix is fixed, so this key stays the same whichever system is in use.
 */
export const OTS_MODULES_KEY = clearable('OTS_MODULES_V2')
export const PACKING_LIST_KEY = clearable(`PACKING_LIST${version}`)
export const PERSONAL_FINANCES_KEY = clearable(`PERSONAL_FINANCES${version}`)
export const QUESTIONS_KEY = clearable(`QUESTIONS${version}`)
export const RELIGIOUS_SERVICE_CATEGORIES_KEY = clearable(`RELIGIOUS_SERVICES_CATEGORIES${version}`)
export const RELIGIOUS_SERVICE_INFO_KEY = clearable(`RELIGIOUS_SERVICES_INFO${version}`)
clearable(`TAGS${version}`)
/**
 * "_KEY" is part of the stored name here; dropping it would orphan what devices already hold.
 */
export const TRAINING_SCHEDULE_KEY = clearable(`TRAINING_SCHEDULE_KEY${version}`)
export const FITNESS_EVENTS_KEY = clearable(`FITNESS_EVENTS_KEY${version}`)
clearable(`FRONT_PAGE_KEY${version}`)
export const WORKOUT_CARD_SUBCATEGORIES_KEY = clearable(`WORKOUT_CARD_SUBCATEGORIES_KEY${version}`)

/** Prefixes, followed by "_" and the chat's id. */
export const CHAT_KEY = clearable(`CHAT${version}`)
/**
 * This begins with "CHAT" too, so a search for chats by prefix needs the "_" to leave these
 * entries out.
 */
export const CHATROOM_USERS_KEY = clearable(`CHATROOM_USERS${version}`)

/** Kept when the cache is cleared. */
export const SECONDARY_SOURCES_KEY = `SECONDARY_SOURCES_KEY${version}`
/**
 * Neither this key nor the next depends on the content system, so switching it keeps their data.
 */
export const LOCAL_FITNESS_PROGRAMS = 'LOCAL_FITNESS_PROGRAMS'
export const LOCAL_IFT_REQUIREMENTS = 'LOCAL_IFT_REQUIREMENTS'
