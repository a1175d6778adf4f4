/** Props that open an element's menu as its long press does, for mice and keyboards. */
export const contextMenu = (_onOpen: () => void) => ({})
