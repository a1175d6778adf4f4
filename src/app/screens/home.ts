/*
 * Loads the screens reached from home, such as places, events, questions and games, when their
 * loaders are called.
 */
import type { ScreenTable } from '#/app/screens/table'

export const homeScreens = {
  BRENNICK_PAGE: async () => (await import('#/home/poi/BrennickPage')).BrennickPage,
  // Needs a `point` with an id and a name in its params, unlike the page before it.
  BRENNICK_POI_PAGE: async () => (await import('#/home/poi/BrennickPoiPage')).BrennickPoiPage,
  CHANNEL_PAGE: async () => (await import('#/home/videos/ChannelPage')).ChannelPage,
  EVENT_PAGE: async () => (await import('#/home/events/EventPage')).EventPage,
  // Closes by itself when there is nothing to rate, so the tests do not wait for it.
  EVENT_RATING_MODAL: async () => (await import('#/home/events/EventRatingModal')).EventRatingModal,
  // The exports differ in case, `FAQS` here and `FAQs` on the next page, and imports must match
  // exactly.
  FAQS_ANSWER_PAGE: async () => (await import('#/home/faq/FAQSAnswerPage')).FAQSAnswerPage,
  FAQS_PAGE: async () => (await import('#/home/faq/FAQsPage')).FAQsPage,
  FAQS_RESULTS_PAGE: async () => (await import('#/home/faq/FAQSResultsPage')).FAQSResultsPage,
  GAME_PAGE: async () => (await import('#/home/games/GamePage')).GamePage,
  LINKS_PAGE: async () => (await import('#/home/links/LinksPage')).LinksPage,
  QUESTIONNAIRE_MODAL: async () =>
    (await import('#/home/questionnaire/QuestionnaireModal')).QuestionnaireModal,
  SUBMIT_FEEDBACK_PAGE: async () => (await import('#/home/feedback/FeedbackPage')).FeedbackPage,
} satisfies ScreenTable
