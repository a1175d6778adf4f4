/*
 * Paints a sheet with lines of text and, over its corner, a house with a door; later shapes cover
 * earlier ones. The colours are fixed, and the 27 by 30 grid is centred in the square box.
 */
import { icon, solid } from '#/design/icons/icon'

export const WenloGetOrdersIcon = icon(
  'SvgWenloGetOrdersIcon',
  [
    solid('M3 1h15a2 2 0 0 1 2 2v21a2 2 0 0 1-2 2H3a2 2 0 0 1-2-2V3a2 2 0 0 1 2-2', {
      color: '#E6E6E6',
    }),
    solid('M4.5 6h12v1.8h-12zm0 4.5h12v1.8h-12zm0 4.5H10v1.8H4.5z', { color: '#B3B3B3' }),
    solid(
      'M18.5 12.5a1.2 1.2 0 0 1 1.6 0l6.1 5.7a.8.8 0 0 1-.5 1.4h-1.2V28a1 1 0 0 1-1 1h-8.4a1 1 0 0 1-1-1v-8.4h-1.2a.8.8 0 0 1-.5-1.4z',
      { color: '#47B0EA' },
    ),
    solid('M17.6 23a1 1 0 0 1 1-1H20a1 1 0 0 1 1 1v6h-3.4z', { color: '#223E49' }),
  ],
  { grid: [27, 30] },
)
