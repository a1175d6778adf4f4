import type { NAV_ROUTES } from '#/core/navigation/routes'

declare module '#/core/navigation/params' {
  interface RouteParams {
    /** The page shows the channel that was selected last. */
    [NAV_ROUTES.CHANNEL_PAGE]: { channelName?: string } | undefined
  }
}
