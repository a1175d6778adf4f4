import type { pointOfInterest } from '#/core/cms/operations/places'

/** A place on the base where basic training happens. */
export type PointOfInterest = ReturnType<typeof pointOfInterest>
