/*
 * Shows the recruiters found by zip code, or the state of the search while there is no loaded
 * list. `load` decides between the two, so it has to describe the same search as `recruiters`. The
 * letters come from the whole list at once and are then looked up for each row.
 */
import { Button } from '#/components/base/Button'
import { EmptyResults } from '#/components/lists/EmptyResults'
import { LoadState } from '#/components/lists/LoadState'
import { PrimaryFlatList, type PrimaryFlatListProps } from '#/components/lists/PrimaryFlatList'
import type { Load } from '#/core/requests/useLoad'
import { FindEvents } from '#/design/icons/FindEvents'
import { FindRecruiterPageItem } from '#/recruiters/finder/FindRecruiterPageItem'
import { lettersOf } from '#/recruiters/finder/ordering'
import type { Recruiter } from '#/recruiters/finder/records'

interface FindRecruiterPageListProps {
  recruiters?: readonly Recruiter[]
  load: Load
  /** For the list, so that pins can scroll it. */
  list: Pick<PrimaryFlatListProps<Recruiter>, 'ref' | 'onScrollToIndexFailed'>
  /** The texts in place of an empty list. */
  empty: { header?: string; subHeader: string }
  /**
   * Called by the button under the empty text, which also appears before the first search.
   */
  onModifySearch: () => void
}

/** The found recruiters, with the letters of their pins. */
export function FindRecruiterPageList({
  recruiters = [],
  load,
  list,
  empty,
  onModifySearch,
}: FindRecruiterPageListProps) {
  // The map is keyed by the recruiter objects themselves, so the rows must get the same objects
  // and not copies. `FindRecruiterMap` derives its letters from the same list, which keeps rows
  // and pins in agreement.
  const letters = lettersOf(recruiters)
  if (load.state !== 'loaded')
    return (
      <LoadState
        load={load}
        what="recruiters"
        loading={<EmptyResults icon={<FindEvents size={120} />} header="Loading Recruiters" />}
        empty={
          <EmptyResults
            {...empty}
            icon={<FindEvents size={120} accessibilityLabel="Find Events Search Icon" />}
          >
            <Button accessibilityLabel="Modify Search Button" onPress={onModifySearch}>
              Modify Search
            </Button>
          </EmptyResults>
        }
      />
    )
  return (
    <PrimaryFlatList
      {...list}
      level={0}
      accessibilityLabel="Recruiter List"
      data={recruiters}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <FindRecruiterPageItem recruiter={item} letter={letters.get(item)} />
      )}
    />
  )
}
