import { createContext } from 'react'

/**
 * For a page that draws dialogs over itself: called when one opens and when it closes. Android's
 * screen readers reach the page below unless it hides its content; iPhones and browsers need no help.
 */
export const DialogOpenContext = createContext<((isOpen: boolean) => void) | undefined>(undefined)
