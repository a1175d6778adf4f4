import { IftComponent } from '#/fitness/ift/IftComponent'
import type { IftRequirement } from '#/fitness/ift/records'

/** The steps of a test without its rests. */
export const IftResults = ({ results }: { results: readonly IftRequirement[] }) =>
  results.map((step) =>
    step.qualificationType ? <IftComponent key={step.order} requirement={step} /> : null,
  )
