/*
 * Draws an address book with two side tabs and a person.
 */
import { icon, line } from '#/design/icons/icon'

/**
 * The name passed in differs from the export by its Svg prefix.
 */
export const ContactsLeadIcon = icon('SvgContactsLeadIcon', [
  line(
    'M5 2.5h12a2 2 0 0 1 2 2v15a2 2 0 0 1-2 2H5A1.5 1.5 0 0 1 3.5 20V4A1.5 1.5 0 0 1 5 2.5m2 0v19m12-15h1a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-1m0 3h1a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-1m-8-8a2 2 0 1 0 4 0 2 2 0 1 0-4 0m-1.25 7a3.25 3.25 0 0 1 6.5 0',
    { color: '#61666F' },
  ),
])
