/*
 * Passes eventIcon a battlemented tower with an arched doorway cut below.
 */
import { eventIcon } from '#/design/icons/eventIcon'

export const EventGrw = eventIcon(
  'EventGrw',
  'M16 10h4v2.6h2.4V10h3.2v2.6H28V10h4v6h-1.8v11h-3.8v-4a2.4 2.4 0 0 0-4.8 0v4h-3.8V16H16z',
)
