/** How many characters a text may have: for inputs, their counters and their validators alike. */
export const MAX_LENGTH = {
  STANDARD: 200,
  LONG: 400,
  EXTRA_LONG: 1000,
  CHAT_MESSAGES: 2000,
} as const
