/*
 * Strokes a head and shoulders; on this grid of 32 the common weight looks thinner than on 24.
 */
import { icon } from '#/design/icons/icon'

export const WenloSummaryUser = icon(
  'SvgWenloSummaryUser',
  'M16 3a5.5 5.5 0 0 1 5.5 5.5V11a5.5 5.5 0 0 1-11 0V8.5A5.5 5.5 0 0 1 16 3' +
    'M4 29v-4a5.5 5.5 0 0 1 5.5-5.5h13A5.5 5.5 0 0 1 28 25v4z',
  { grid: [32, 32] },
)
