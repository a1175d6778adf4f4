import { type ComponentType, Fragment } from 'react'
import { SectionHeadingMenu } from '#/profile/edit/recruiter/SectionHeadingMenu'
import { SelectableEntry } from '#/profile/edit/recruiter/SelectableEntry'
import { isBlank, type useEntries } from '#/profile/edit/recruiter/useEntries'
import { SectionDivider } from '#/profile/layout'
import type { RecruiterExperience } from '#/profile/records'

export type EntryFieldsProps = {
  /** The entry's place in the form, such as `militaryServiceRank[2]`. */
  name: string
  readOnly: boolean
  /** The entry waits to be filled in. */
  isNew: boolean
}

export type HistorySectionSettings = {
  list: keyof RecruiterExperience
  title: string
  /** What one of the entries is called. */
  entry: string
  Fields: ComponentType<EntryFieldsProps>
}

type HistorySectionProps = HistorySectionSettings &
  ReturnType<typeof useEntries> & {
    /** Entries can be selected, and not be changed. */
    isSelecting: boolean
    isSelected: (entry: unknown) => boolean
    onSelect: (entry: unknown) => void
    onOpenActions: () => void
  }

/** One list of a recruiter's history, entry after entry; nothing while it is empty. */
export function HistorySection({
  list,
  title,
  entry,
  Fields,
  entries,
  isChanged,
  reset,
  isSelecting,
  isSelected,
  onSelect,
  onOpenActions,
}: HistorySectionProps) {
  if (!entries.length) return null
  return (
    <>
      <SectionHeadingMenu
        title={title}
        showOverflow={!isChanged}
        callback={() => {
          if (!isSelecting) onOpenActions()
        }}
        cancelChangesCallback={reset}
      />
      {entries.map((held, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is known by its place alone
        <Fragment key={index}>
          {index ? <SectionDivider /> : null}
          <SelectableEntry
            label={`${entry} ${index + 1}`}
            isSelecting={isSelecting}
            isSelected={isSelected(held)}
            onSelect={() => onSelect(held)}
          >
            <Fields name={`${list}[${index}]`} readOnly={isSelecting} isNew={isBlank(held)} />
          </SelectableEntry>
        </Fragment>
      ))}
    </>
  )
}
