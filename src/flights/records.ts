/** Trainees who go through basic training together. */
export interface Flight {
  id: number
  /** The three digits that families know it by. */
  name?: string
  year?: unknown
  description?: string
  squadronName: string
  /** Whether the outside photo service holds its photos. */
  fromRqdApi: boolean
  /** When its photos last were. */
  lastUpdated?: string
  /** Its folder at the photo service. */
  folderName?: string
}

/** A flight as the content service describes it. */
interface FlightEntry extends Omit<Flight, 'squadronName' | 'fromRqdApi'> {
  squadron?: { name?: string }
  fromRqdApi?: boolean
}

/** An entry of the list of flights that a user follows. */
export interface FollowedFlight {
  flightNumber?: string
  /** The content service's id of the flight, as text. */
  flightId?: string
}

declare module '#/core/cms/answers' {
  interface CmsAnswers {
    getFlight: FlightEntry
    getHttpFlights: FlightEntry[]
  }
}

declare module '#/core/api/answers' {
  interface ApiAnswers {
    getFollowedFlights: FollowedFlight[]
  }
}

/** What the app keeps of a flight. */
export const basicFlightDetails = (entry: FlightEntry): Flight => ({
  id: entry.id,
  name: entry.name,
  year: entry.year,
  description: entry.description,
  squadronName: entry.squadron?.name ?? '',
  fromRqdApi: entry.fromRqdApi ?? true,
  lastUpdated: entry.lastUpdated,
  folderName: entry.folderName,
})
