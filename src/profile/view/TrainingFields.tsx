import { useDispatch, useSelector } from 'react-redux'
import { RenderDatePicker } from '#/components/form/DatePicker'
import { fieldOf } from '#/components/form/Field'
import { useFormValues } from '#/components/form/Form'
import { ToggleRender } from '#/components/form/Toggle'
import { createErrorSelector } from '#/core/common/selectors'
import { config } from '#/core/config/config'
import { addToNow, dateStartOf, getDate } from '#/core/dates/dates'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { toShownDay } from '#/profile/days'
import type { RecruitFormValues } from '#/profile/records'
import { userActions } from '#/profile/requests'
import { loggedInUserApplicantLabelSelector } from '#/profile/selectors'
import { WeightFieldReadOnlyRender } from '#/profile/WeightFieldReadOnly'

const Field = fieldOf<RecruitFormValues>()

const selectLoadError = createErrorSelector(userActions.GET_USER_TRAINING_DATA)

const weightLog = { screen: NAV_ROUTES.RECRUITER_WEIGHT_LOG_VIEW, initial: false }

/** The training fields that a recruiter edits for a connected member. */
export function TrainingFields({ isOwnRecruit }: { isOwnRecruit: boolean }) {
  const dispatch = useDispatch()
  const label = useSelector(loggedInUserApplicantLabelSelector)
  const { awaitingTraining } = useFormValues<RecruitFormValues>()
  // After a failed load the placeholders must not claim that there is no value.
  const isKnown = useSelector(selectLoadError) === undefined
  return (
    <>
      <Field
        name="awaitingTraining"
        component={ToggleRender}
        label="Add to Awaiting Training?"
        tooltipText={`Makes this connection your ${label} member. ${label} members get engagement updates weekly, and are added to a recruiter's ${label} group chat.`}
      />
      {awaitingTraining ? (
        <>
          <Field
            name="trainingStartDate"
            component={RenderDatePicker}
            label="EAD Start Date"
            accessibilityLabel="EAD Start Date"
            placeholder="Choose a date"
            minimumDate={getDate()}
            maximumDate={dateStartOf(addToNow(2, 'years'), 'day')}
            format={toShownDay}
          />
          <Field
            name="availabilityDate"
            component={RenderDatePicker}
            readOnly
            displayReadOnly
            label="Availability Date"
            accessibilityLabel="Availability Date"
            placeholder={isKnown ? 'Not given yet' : undefined}
            format={toShownDay}
          />
          {isOwnRecruit && config.features.recruiterWeightLogView ? (
            <Field
              name="weight"
              component={WeightFieldReadOnlyRender}
              label="Weight (Lbs)"
              valueLabel="lbs"
              placeholder={isKnown ? 'No weight yet' : undefined}
              accessibilityLabel="Navigate to Weight Log"
              onPress={() => dispatch(navigate(TAB_ROUTES.MENU_TAB, weightLog))}
            />
          ) : null}
        </>
      ) : null}
    </>
  )
}
