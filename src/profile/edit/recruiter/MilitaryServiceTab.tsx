import { useSelector } from 'react-redux'
import { selectVdscOptions } from '#/careers/selectors'
import { RenderDatePicker } from '#/components/form/DatePicker'
import { Field } from '#/components/form/Field'
import { FilteredPicker } from '#/components/form/FilteredPicker'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { required } from '#/components/form/validators'
import { FormRow } from '#/profile/edit/fields'
import type {
  EntryFieldsProps,
  HistorySectionSettings,
} from '#/profile/edit/recruiter/HistorySection'
import { HistoryTab } from '#/profile/edit/recruiter/HistoryTab'
import { InfoNote } from '#/profile/edit/recruiter/InfoNote'
import { BorderRightContainer, VerticalStretchContainer } from '#/profile/layout'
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
      <Field
        name={`${name}.dutyTitle`}
        component={RenderInputBox}
        label="Duty Title"
        accessibilityLabel="Duty Title"
        validate={required}
        maxLength={MAX_LENGTH.STANDARD}
        readOnly={readOnly}
        autoFocus={isNew}
      />
      <Field
        name={`${name}.dutyStation`}
        component={RenderInputBox}
        label="Duty Station"
        accessibilityLabel="Duty Station"
        maxLength={MAX_LENGTH.STANDARD}
        readOnly={readOnly}
      />
      <Field
        name={`${name}.vdsc`}
        component={FilteredPicker<string>}
        label="VDSC"
        items={codes}
        readOnly={readOnly}
        displayReadOnly={false}
      />
      <FormRow>
        <BorderRightContainer>
          <Field
            name={`${name}.startDate`}
            component={RenderDatePicker}
            label="Start Date"
            readOnly={readOnly}
          />
        </BorderRightContainer>
        <VerticalStretchContainer>
          <Field
            name={`${name}.endDate`}
            component={RenderDatePicker}
            label="End Date"
            readOnly={readOnly}
          />
        </VerticalStretchContainer>
      </FormRow>
    </>
  )
}

function RankFields({ name, readOnly, isNew }: EntryFieldsProps) {
  return (
    <FormRow>
      <BorderRightContainer>
        <Field
          name={`${name}.rank`}
          component={RenderInputBox}
          label="Rank"
          accessibilityLabel="Rank"
          validate={required}
          maxLength={MAX_LENGTH.STANDARD}
          readOnly={readOnly}
          autoFocus={isNew}
        />
      </BorderRightContainer>
      <VerticalStretchContainer>
        <Field
          name={`${name}.date`}
          component={RenderDatePicker}
          label="Date"
          readOnly={readOnly}
        />
      </VerticalStretchContainer>
    </FormRow>
  )
}
