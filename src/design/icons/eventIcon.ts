import { icon, solid } from '#/design/icons/icon'

const PIN =
  'M24 1.5c9.7 0 17 7.3 17 16.7C41 30 27.5 43.5 25.3 46a1.8 1.8 0 0 1-2.6 0C20.5 43.5 7 30 7 18.2 7 8.8 14.3 1.5 24 1.5'

/** The pin of an event on a map, with its component's emblem cut out of it. */
export const eventIcon = (displayName: string, emblem: string) =>
  icon(displayName, [solid(PIN + emblem)], { grid: [48, 48] })
