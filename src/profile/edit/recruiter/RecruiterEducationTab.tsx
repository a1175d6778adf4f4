import { Field } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { SelectRender } from '#/components/form/Select'
import { Divider } from '#/components/lists/Divider'
import { EntryDate, EntryText } from '#/profile/edit/recruiter/entryFields'
import type {
  EntryFieldsProps,
  HistorySectionSettings,
} from '#/profile/edit/recruiter/HistorySection'
import { HistoryTab } from '#/profile/edit/recruiter/HistoryTab'
import { InfoNote } from '#/profile/edit/recruiter/InfoNote'
import { degreeTypeOptions } from '#/profile/options'
import { RecruiterWebPageLinks } from '#/qrcodes/RecruiterWebPageLinks'

export function RecruiterEducationTab() {
  return (
    <HistoryTab first={civilian} second={military} addLabel="Add New Education">
      <RecruiterWebPageLinks />
      <Divider />
      <InfoNote text="My Site & Service information will also be shown on your personalized website" />
    </HistoryTab>
  )
}

const civilian: HistorySectionSettings = {
  list: 'civilianEducation',
  title: 'Civilian Education',
  entry: 'Civilian Education',
  Fields: CivilianFields,
}

const military: HistorySectionSettings = {
  list: 'militaryEducation',
  title: 'Military Education',
  entry: 'Military Education',
  Fields: MilitaryFields,
}

function CivilianFields({ name, readOnly, isNew }: EntryFieldsProps) {
  return (
    <>
      <EntryText
        name={`${name}.degree`}
        label="Degree"
        readOnly={readOnly}
        isRequired
        autoFocus={isNew}
      />
      <EntryText name={`${name}.school`} label="School Attended" readOnly={readOnly} isRequired />
      <Field
        name={`${name}.typeOfDegree`}
        component={SelectRender<string>}
        label="Type of Degree"
        items={degreeTypeOptions}
        readOnly={readOnly}
        displayReadOnly={false}
      />
      <EntryDate name={`${name}.graduationDate`} label="Graduation Date" readOnly={readOnly} />
      <NotesField name={name} readOnly={readOnly} />
    </>
  )
}

function MilitaryFields({ name, readOnly, isNew }: EntryFieldsProps) {
  return (
    <>
      <EntryText
        name={`${name}.school`}
        label="School"
        readOnly={readOnly}
        isRequired
        autoFocus={isNew}
      />
      <EntryText name={`${name}.location`} label="Location" readOnly={readOnly} />
      <EntryDate name={`${name}.completionDate`} label="Completion Date" readOnly={readOnly} />
      <NotesField name={name} readOnly={readOnly} />
    </>
  )
}

function NotesField({ name, readOnly }: Pick<EntryFieldsProps, 'name' | 'readOnly'>) {
  return (
    <Field
      name={`${name}.notes`}
      component={RenderInputBox}
      label="Notes"
      accessibilityLabel="Notes"
      multiline
      numberOfLines={2}
      maxLength={MAX_LENGTH.LONG}
      readOnly={readOnly}
    />
  )
}
