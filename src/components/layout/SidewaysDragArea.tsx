import type { ReactNode } from 'react'

/** Around a widget that is dragged sideways, so that a finger on it still scrolls the page. */
export const SidewaysDragArea = ({ children }: { children: ReactNode }) => children
