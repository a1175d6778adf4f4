/*
 * Draws a faded shield and star from three translucent layers.
 */
import { icon, line, solid } from '#/design/icons/icon'
import { shield } from '#/design/icons/leagueIcon'

/**
 * The shield paths come from leagueIcon, so edits there reshape this too.
 */
export const Disabled = icon(
  'Disabled',
  [
    solid(shield.outline, { opacity: 0.2 }),
    line(shield.field, { opacity: 0.5 }),
    solid(
      'm24 15 1.97 5.28 5.64.25-4.41 3.51 1.5 5.43-4.7-3.11-4.7 3.11 1.5-5.43-4.41-3.51 5.64-.25z',
      { opacity: 0.5 },
    ),
  ],
  { grid: [48, 48] },
)
