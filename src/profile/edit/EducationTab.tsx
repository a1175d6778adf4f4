import { useSelector } from 'react-redux'
import { careersActions } from '#/careers/requests'
import { selectCareerSpecialties } from '#/careers/selectors'
import { RenderDatePicker } from '#/components/form/DatePicker'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { SelectRender } from '#/components/form/Select'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { EditTab } from '#/profile/edit/EditTab'
import { Field, FormRow } from '#/profile/edit/fields'
import { GraduationDateContainer, VerticalStretchContainer } from '#/profile/layout'
import { degreeReceived, gpaOptions, specialtyOptions } from '#/profile/options'

export function EducationTab() {
  const specialties = useSelector(selectCareerSpecialties)
  useLoad(specialties, request(careersActions.GET_CAREER_SPECIALTIES, undefined, noLoadingOverlay))

  return (
    <EditTab>
      <Field
        name="school"
        component={RenderInputBox}
        label="School Attended"
        maxLength={MAX_LENGTH.STANDARD}
      />
      <Field
        name="degree"
        component={SelectRender<string>}
        label="Degree Received"
        items={degreeReceived}
      />
      <Field
        name="specialty"
        component={SelectRender<string>}
        label="Specialty"
        items={specialtyOptions(specialties ?? undefined)}
      />
      <FormRow>
        <GraduationDateContainer>
          <Field name="graduationDate" component={RenderDatePicker} label="Graduation Date" />
        </GraduationDateContainer>
        <VerticalStretchContainer>
          <Field
            name="gpa"
            component={SelectRender<string>}
            label="GPA"
            items={gpaOptions()}
            multiline={false}
          />
        </VerticalStretchContainer>
      </FormRow>
    </EditTab>
  )
}
