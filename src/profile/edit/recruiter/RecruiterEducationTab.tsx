import { RenderDatePicker } from '#/components/form/DatePicker'
import { Field } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { SelectRender } from '#/components/form/Select'
import { required } from '#/components/form/validators'
import { Divider } from '#/components/lists/Divider'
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
      <Field
        name={`${name}.degree`}
        component={RenderInputBox}
        label="Degree"
        accessibilityLabel="Degree"
        validate={required}
        maxLength={MAX_LENGTH.STANDARD}
        readOnly={readOnly}
        autoFocus={isNew}
      />
      <Field
        name={`${name}.school`}
        component={RenderInputBox}
        label="School Attended"
        accessibilityLabel="School Attended"
        validate={required}
        maxLength={MAX_LENGTH.STANDARD}
        readOnly={readOnly}
      />
      <Field
        name={`${name}.typeOfDegree`}
        component={SelectRender<string>}
        label="Type of Degree"
        items={degreeTypeOptions}
        readOnly={readOnly}
        displayReadOnly={false}
      />
      <Field
        name={`${name}.graduationDate`}
        component={RenderDatePicker}
        label="Graduation Date"
        readOnly={readOnly}
      />
      <NotesField name={name} readOnly={readOnly} />
    </>
  )
}

function MilitaryFields({ name, readOnly, isNew }: EntryFieldsProps) {
  return (
    <>
      <Field
        name={`${name}.school`}
        component={RenderInputBox}
        label="School"
        accessibilityLabel="School"
        validate={required}
        maxLength={MAX_LENGTH.STANDARD}
        readOnly={readOnly}
        autoFocus={isNew}
      />
      <Field
        name={`${name}.location`}
        component={RenderInputBox}
        label="Location"
        accessibilityLabel="Location"
        maxLength={MAX_LENGTH.STANDARD}
        readOnly={readOnly}
      />
      <Field
        name={`${name}.completionDate`}
        component={RenderDatePicker}
        label="Completion Date"
        readOnly={readOnly}
      />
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
