/** What follows the app's own address in the links that it understands. */
export const deepLinkingPaths = {
  /** With a connection `code`. */
  CONNECT: 'connect',
  HOME: 'homePage',
} as const
