import { requestType } from '#/core/requests/requestType'

/** A week of basic training or a module of officer training. */
interface Numbered {
  order: number
  title: string
}

/** Sent by the features whose use completes leaderboard tasks. */
export const leaderboardActions = {
  UPDATE_PARTICULAR_FAQ: requestType<{ slug: string }>('UPDATE_PARTICULAR_FAQ'),
  HANDLE_SPECIFIC_QUIZ: requestType<{ slug: string; displayName: string }>('HANDLE_SPECIFIC_QUIZ'),
  HANDLE_BMT_WEEK_VIEW: requestType<Numbered>('HANDLE_BMT_WEEK_VIEW'),
  HANDLE_OTS_MODULE_VIEW: requestType<Numbered>('HANDLE_OTS_MODULE_VIEW'),
  BRENNICK_POI_PAGE_VIEW: requestType('BRENNICK_POI_PAGE_VIEW'),
  SHARE_BMT_PHOTO: requestType('SHARE_BMT_PHOTO'),
  HANDLE_GAME_PLAYED: requestType('HANDLE_GAME_PLAYED'),
}
