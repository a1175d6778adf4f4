/*
 * Renders the form fields about training, which must sit inside the profile form and a
 * ViewedProfile provider. The toggle's form value decides whether the date fields are shown, and
 * the viewed connection together with a feature switch decides on the weight. The load passed in
 * by the page only affects the placeholders, as the values themselves come from the form.
 */
import { useDispatch, useSelector } from 'react-redux'
import { RenderDatePicker } from '#/components/form/DatePicker'
import { fieldOf } from '#/components/form/Field'
import { useFormValues } from '#/components/form/Form'
import { ToggleRender } from '#/components/form/Toggle'
import { config } from '#/core/config/config'
import { addToDate, dateStartOf } from '#/core/dates/dates'
import { inTab, navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import type { Load } from '#/core/requests/useLoad'
import { useNow } from '#/core/useNow'
import { toShownDay } from '#/profile/days'
import type { RecruitFormValues } from '#/profile/records'
import { loggedInUserApplicantLabelSelector } from '#/profile/selectors'
import { useViewedProfile } from '#/profile/view/useViewedProfile'
import { WeightFieldReadOnlyRender } from '#/profile/WeightFieldReadOnly'

/**
 * Binds Field to the form's value type once, at module level, so its component identity stays the
 * same between renders.
 */
const Field = fieldOf<RecruitFormValues>()

/** The training fields that a recruiter edits for a connected member. */
export function TrainingFields({ load }: { load: Load }) {
  const dispatch = useDispatch()
  // isOwnRecruit follows the stored connection, not the toggle. Switching the toggle on shows the
  // dates at once, but the weight appears only when the connection itself has the RECRUITER_TO_DEP
  // type.
  const { user, isOwnRecruit } = useViewedProfile()
  const label = useSelector(loggedInUserApplicantLabelSelector)
  const now = useNow()
  // This is the current form value, including a change that has not been saved.
  const { awaitingTraining } = useFormValues<RecruitFormValues>()
  // The weight log is addressed through the menu tab, since the profile page may be open in
  // another one. The target is only built here and is dispatched when the weight field is pressed.
  const weightLog = inTab(TAB_ROUTES.MENU_TAB, NAV_ROUTES.RECRUITER_WEIGHT_LOG_VIEW, {
    userId: user.id,
  })
  // Until the values are loaded, the placeholders must not claim that there are none.
  const isKnown = load.state === 'loaded' || load.state === 'empty'
  // The start date can be picked from now up to the start of the day two years ahead: at 15:20
  // today, the upper limit is midnight at the beginning of that later day. The availability date
  // is read-only here.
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
            minimumDate={new Date(now)}
            maximumDate={dateStartOf(addToDate(now, 2, 'years'), 'day')}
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
              onPress={() => dispatch(request(navigationActions.NAVIGATE, weightLog))}
            />
          ) : null}
        </>
      ) : null}
    </>
  )
}
