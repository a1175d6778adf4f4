import { Shadows } from '#/design/tokens'

const { shadowColor, shadowOffset, shadowRadius } = Shadows.icon

/** Elsewhere a shadow follows the drawing; in a browser only this one does. */
export const iconShadow = {
  filter: `drop-shadow(0 ${shadowOffset.height}px ${shadowRadius}px ${shadowColor})`,
}
