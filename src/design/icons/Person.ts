/*
 * Fills thin rings instead of stroking: head radii 4.75 and 3.25 leave a 1.5-unit outline.
 */
import { icon, solid } from '#/design/icons/icon'

export const Person = icon('SvgPerson', [
  solid(
    'M12 2.25a4.75 4.75 0 1 0 0 9.5 4.75 4.75 0 0 0 0-9.5m0 1.5a3.25 3.25 0 1 1 0 6.5 3.25 3.25 0 0 1 0-6.5' +
      'M3.25 21.5a8.75 8.75 0 0 1 17.5 0 .75.75 0 0 1-1.5 0 7.25 7.25 0 0 0-14.5 0 .75.75 0 0 1-1.5 0',
  ),
])
