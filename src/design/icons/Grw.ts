/*
 * Fills a shield with a tower cut out of it, because the two outlines wind opposite ways.
 */
import { icon, solid } from '#/design/icons/icon'

export const Grw = icon(
  'Grw',
  [
    solid(
      'm24 3 18 6v13c0 11-7 18-18 23C13 40 6 33 6 22V9z' +
        'M14 14v6h3.2v13.6a25 25 0 0 0 4 2.9V30a2.8 2.8 0 0 1 5.6 0v6.5a25 25 0 0 0 4-2.9V20H34v-6h-4.4v2.6h-3.2V14h-4.8v2.6h-3.2V14z',
    ),
  ],
  { grid: [48, 48] },
)
