interface Player {
  id: string
  firstName?: string | null
  lastName?: string | null
}

const ANONYMOUS_USER_ID = 'anonymous'

/** A script that gives a game's page the player's name. */
export function introducePlayer(player: Player | null | undefined): string {
  const globals = {
    guestId: player?.id ?? ANONYMOUS_USER_ID,
    firstName: player ? (player.firstName ?? '') : ' ',
    lastName: player ? (player.lastName ?? '') : ' ',
  }
  // Older engines end a string literal at these two line separators, which JSON leaves as they are.
  const literal = JSON.stringify(globals)
    .replaceAll('\u2028', '\\u2028')
    .replaceAll('\u2029', '\\u2029')
  // Ends with a value: iOS reports an error for a script without one.
  return `Object.assign(window, ${literal}); true`
}
