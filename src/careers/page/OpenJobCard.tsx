/*
 * Shows one open job as a card whose icon, workload and picture all follow from the job's
 * branchKey, and opens the job's link on a press.
 */
import { careerImage } from '#/careers/CareerCard'
import type { OpenJob } from '#/careers/records'
import { MediumCard } from '#/components/cards/MediumCard'
import { handleOpenLink } from '#/core/links/links'
import { Grw } from '#/design/icons/Grw'
import { VdReserves } from '#/design/icons/VdReserves'
import { Vdx } from '#/design/icons/Vdx'
import { pictures } from '#/design/pictures'

/**
 * The keys must cover the same branches as the images in OpenJobCard, since one branchKey indexes
 * both; a new branch needs an entry in each.
 */
const branches = {
  grw: { Icon: Grw, workload: 'Part Time' },
  vd: { Icon: Vdx, workload: 'Full Time' },
  vdrc: { Icon: VdReserves, workload: 'Part Time' },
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
