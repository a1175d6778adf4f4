import type { MenuItem } from '#/platform/contextMenu'

interface MenuEvent {
  preventDefault(): void
  nativeEvent: { pointerType?: string }
}

/** The right mouse button or the menu key. A finger also sends this event, after its long press. */
export const contextMenu = (onOpen: () => void, _items?: readonly MenuItem[]) => ({
  onContextMenu(event: MenuEvent) {
    event.preventDefault()
    if (event.nativeEvent.pointerType !== 'touch') onOpen()
  },
})
