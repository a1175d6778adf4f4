import type { ScreenTable } from '#/app/screens/table'

export const homeScreens: ScreenTable = {
  CHANNEL_PAGE: async () => (await import('#/home/videos/ChannelPage')).ChannelPage,
  FAQS_ANSWER_PAGE: async () => (await import('#/home/faq/FAQSAnswerPage')).FAQSAnswerPage,
  FAQS_PAGE: async () => (await import('#/home/faq/FAQsPage')).FAQsPage,
  FAQS_RESULTS_PAGE: async () => (await import('#/home/faq/FAQSResultsPage')).FAQSResultsPage,
  GAME_PAGE: async () => (await import('#/home/games/GamePage')).GamePage,
  LINKS_PAGE: async () => (await import('#/home/links/LinksPage')).LinksPage,
}
