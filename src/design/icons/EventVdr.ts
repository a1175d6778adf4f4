/*
 * Passes eventIcon two nested diamonds; opposite winding makes the inner one a hole.
 */
import { eventIcon } from '#/design/icons/eventIcon'

export const EventVdr = eventIcon('EventVdr', 'M24 9l8 9.5-8 9.5-8-9.5zm0 5-3.8 4.5L24 23l3.8-4.5z')
