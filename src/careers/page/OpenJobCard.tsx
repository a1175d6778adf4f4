import { careerImage } from '#/careers/CareerCard'
import type { OpenJob } from '#/careers/records'
import { MediumCard } from '#/components/cards/MediumCard'
import { handleOpenLink } from '#/core/links/links'
import { Garrowan } from '#/design/icons/Garrowan'
import { Valdren } from '#/design/icons/Valdren'
import { ValdrenReserve } from '#/design/icons/ValdrenReserve'
import { pictures } from '#/design/pictures'

const branches = {
  grw: { Icon: Garrowan, workload: 'Part Time' },
  vd: { Icon: Valdren, workload: 'Full Time' },
  vdrc: { Icon: ValdrenReserve, workload: 'Part Time' },
} as const

/** Where a career is offered. */
export function OpenJobCard({ item }: { item: OpenJob }) {
  const { Icon, workload } = branches[item.branchKey]
  const images = { grw: item.imageUrl, vd: careerImage(item), vdrc: pictures.globe }
  return (
    <MediumCard
      image={images[item.branchKey]}
      Icon={Icon}
      iconSize={60}
      title={item.branch}
      subhead={workload}
      accessibilityLabel={`${item.branch}, ${workload}`}
      onPress={() => handleOpenLink(item.fullUrl)}
    />
  )
}
