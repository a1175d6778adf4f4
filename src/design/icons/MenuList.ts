/*
 * Draws three list rows, where zero-length segments act as bullets.
 */
import { icon } from '#/design/icons/icon'

export const MenuList = icon('MenuList', 'M3 5zM3 12zM3 19zM8 5h13M8 12h13M8 19h13')
