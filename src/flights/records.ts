import type { followedFlight } from '#/core/api/operations/flights'
import type { flight } from '#/core/cms/operations/flights'

export type FollowedFlight = ReturnType<typeof followedFlight>

/** Trainees who go through basic training together. */
export interface Flight extends Omit<ReturnType<typeof flight>, 'squadron'> {
  squadronName: string
  fromRqdApi: boolean
}

/** What the app keeps of a flight. */
export const basicFlightDetails = (entry: ReturnType<typeof flight>): Flight => ({
  id: entry.id,
  name: entry.name,
  year: entry.year,
  description: entry.description,
  squadronName: entry.squadron?.name ?? '',
  fromRqdApi: entry.fromRqdApi ?? true,
  lastUpdated: entry.lastUpdated,
  folderName: entry.folderName,
})
