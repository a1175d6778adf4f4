import isEqual from 'fast-deep-equal'

/** The value held already, when a poll brings an equal one: a new reference would redraw its lists. */
export const keepIfEqual = <T>(held: T, next: T): T => (isEqual(held, next) ? held : next)
