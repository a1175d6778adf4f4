import { EmptyResults } from '#/components/lists/EmptyResults'
import { FindEvents } from '#/design/icons/FindEvents'

/** In place of a list of search results; `what` is the plural that it would list. */
export const NoResults = ({ what }: { what: string }) => (
  <EmptyResults
    icon={<FindEvents size={140} accessibilityLabel="Search Icon" />}
    header={`No ${what}`}
    subHeader={`No ${what} were found matching your criteria`}
  />
)
