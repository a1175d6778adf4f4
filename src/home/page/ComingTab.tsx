import { EmptyResults } from '#/components/lists/EmptyResults'
import { FindEvents } from '#/design/icons/FindEvents'

/** Stands where a tab is still to be built. */
export const ComingTab = () => (
  <EmptyResults icon={<FindEvents size={140} />} header="This tab is on its way." />
)
