import { type ComponentType, Fragment } from 'react'
import { SectionHeadingMenu } from '#/profile/edit/recruiter/SectionHeadingMenu'
import { SelectableEntry } from '#/profile/edit/recruiter/SelectableEntry'
import { isBlank, type useEntries } from '#/profile/edit/recruiter/useEntries'
import { SectionDivider } from '#/profile/layout'
import type { RecruiterExperience } from '#/profile/records'

export type EntryFieldsProps = {
  /** The entry's field name, such as `militaryServiceRank[2]`. */
  name: string
  readOnly: boolean
  /** The entry is empty. */
  isNew: boolean
}

export type HistorySectionSettings = {
  list: keyof RecruiterExperience
  title: string
  /** Label of one entry. */
  entry: string
  Fields: ComponentType<EntryFieldsProps>
}

type HistorySectionProps = HistorySectionSettings &
  ReturnType<typeof useEntries> & {
    /** Selection mode: the fields are read-only. */
    isSelecting: boolean
    isSelected: (entry: unknown) => boolean
    onSelect: (entry: unknown) => void
    onOpenActions: () => void
  }

/** One list of a recruiter's history. Renders nothing while it is empty. */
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
      {entries.map((value, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id
        <Fragment key={index}>
          {index ? <SectionDivider /> : null}
          <SelectableEntry
            label={`${entry} ${index + 1}`}
            isSelecting={isSelecting}
            isSelected={isSelected(value)}
            onSelect={() => onSelect(value)}
          >
            <Fields name={`${list}[${index}]`} readOnly={isSelecting} isNew={isBlank(value)} />
          </SelectableEntry>
        </Fragment>
      ))}
    </>
  )
}
