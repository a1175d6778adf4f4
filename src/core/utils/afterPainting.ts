/** Resolves once what has been drawn until now is on the screen. */
export const afterPainting = () =>
  new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
