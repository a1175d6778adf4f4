import { icon, solid } from '#/design/icons/icon'

export const EventGrw = icon(
  'EventGrw',
  [
    solid(
      'M24 1.5c9.7 0 17 7.3 17 16.7C41 30 27.5 43.5 25.3 46a1.8 1.8 0 0 1-2.6 0C20.5 43.5 7 30 7 18.2 7 8.8 14.3 1.5 24 1.5' +
        'M16 10h4v2.6h2.4V10h3.2v2.6H28V10h4v6h-1.8v11h-3.8v-4a2.4 2.4 0 0 0-4.8 0v4h-3.8V16H16z',
    ),
  ],
  { grid: [48, 48] },
)
