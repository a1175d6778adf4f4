import { EventGrw } from '#/design/icons/EventGrw'
import { EventVd } from '#/design/icons/EventVd'
import { EventVdr } from '#/design/icons/EventVdr'

const vd = { Icon: EventVd, color: 'rgba(12, 122, 179, 1)', label: 'VDX' }
const vdr = { Icon: EventVdr, color: 'rgba(6, 135, 74, 1)', label: 'VDRC' }
const grw = { Icon: EventGrw, color: 'rgba(136, 118, 45, 1)', label: 'GRW' }

/** How the service, its reserve and its guard mark their places in lists. */
export const eventComponentOf = (component?: string) => {
  if (component === 'vdr') return vdr
  return component === 'grw' ? grw : vd
}
