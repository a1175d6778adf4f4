/** The paths of app links that the app handles. */
export const deepLinkingPaths = {
  /** With a connection `code`. */
  CONNECT: 'connect',
  HOME: 'homePage',
} as const
