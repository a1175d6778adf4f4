import { Shadows } from '#/design/tokens'

/** The shadow of an icon over a picture. */
export const iconShadow = Shadows.icon
