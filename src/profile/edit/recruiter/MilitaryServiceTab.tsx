import { useSelector } from 'react-redux'
import { selectVdscOptions } from '#/careers/selectors'
import { Field } from '#/components/form/Field'
import { FilteredPicker } from '#/components/form/FilteredPicker'
import { FieldPair } from '#/profile/edit/fields'
import { EntryDate, EntryText } from '#/profile/edit/recruiter/entryFields'
import type {
  EntryFieldsProps,
  HistorySectionSettings,
} from '#/profile/edit/recruiter/HistorySection'
import { HistoryTab } from '#/profile/edit/recruiter/HistoryTab'
import { InfoNote } from '#/profile/edit/recruiter/InfoNote'
import { RecruiterWebPageLinks } from '#/qrcodes/RecruiterWebPageLinks'

export function MilitaryServiceTab() {
  return (
    <HistoryTab first={duties} second={ranks} addLabel="Add New Duty Assignment/Rank">
      <RecruiterWebPageLinks />
      <InfoNote text="My Site & Education information will also be shown on your personalized website" />
    </HistoryTab>
  )
}

const duties: HistorySectionSettings = {
  list: 'militaryServiceExperience',
  title: 'Military Experience',
  entry: 'Duty Assignment',
  Fields: DutyFields,
}

const ranks: HistorySectionSettings = {
  list: 'militaryServiceRank',
  title: 'Military Rank',
  entry: 'Military Rank',
  Fields: RankFields,
}

function DutyFields({ name, readOnly, isNew }: EntryFieldsProps) {
  const codes = useSelector(selectVdscOptions)
  return (
    <>
      <EntryText
        name={`${name}.dutyTitle`}
        label="Duty Title"
        readOnly={readOnly}
        isRequired
        autoFocus={isNew}
      />
      <EntryText name={`${name}.dutyStation`} label="Duty Station" readOnly={readOnly} />
      <Field
        name={`${name}.vdsc`}
        component={FilteredPicker<string>}
        label="VDSC"
        items={codes}
        readOnly={readOnly}
        displayReadOnly={false}
      />
      <FieldPair>
        <EntryDate name={`${name}.startDate`} label="Start Date" readOnly={readOnly} />
        <EntryDate name={`${name}.endDate`} label="End Date" readOnly={readOnly} />
      </FieldPair>
    </>
  )
}

function RankFields({ name, readOnly, isNew }: EntryFieldsProps) {
  return (
    <FieldPair>
      <EntryText
        name={`${name}.rank`}
        label="Rank"
        readOnly={readOnly}
        isRequired
        autoFocus={isNew}
      />
      <EntryDate name={`${name}.date`} label="Date" readOnly={readOnly} />
    </FieldPair>
  )
}
