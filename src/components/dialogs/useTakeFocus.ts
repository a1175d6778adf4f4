import type { RefObject } from 'react'

/** Phones move a screen reader's focus by themselves. */
export function useTakeFocus(_view: RefObject<unknown>, _active = true): void {}
