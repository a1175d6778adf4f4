import { createContext } from 'react'

/** Tells the navigator how high the content of one of its screens is. */
export const ContentHeightContext = createContext((_route: string, _height: number) => {})
