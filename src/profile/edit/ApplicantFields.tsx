/*
 * Lays out the date of birth, body measurements, family, citizenship and test scores, and adds the
 * training dates for users that `isATPSelector` accepts. The fields are tied to the surrounding
 * form by `name`, so no value is kept here. The store is read only to decide which fields are
 * drawn.
 */
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { RenderDatePicker } from '#/components/form/DatePicker'
import { SelectRender } from '#/components/form/Select'
import { useNow } from '#/core/useNow'
import { toShownDay } from '#/profile/days'
import { FormHeading } from '#/profile/edit/FormHeading'
import { Field, FieldPair, FormRow } from '#/profile/edit/fields'
import { useOpenWeightLog } from '#/profile/edit/useOpenWeightLog'
import { BorderRightContainer, VerticalStretchContainer } from '#/profile/layout'
import { citizenshipOptions, enumeratedOptions, maritalStatusOptions } from '#/profile/options'
import { isATPSelector, loggedInUserTrainingStartDateSelector } from '#/profile/selectors'
import { WeightFieldReadOnlyRender } from '#/profile/WeightFieldReadOnly'

/**
 * Built once when the module loads, so that the lists are the same objects on each render and are
 * not computed again while the user types.
 */
const feet = enumeratedOptions(4, 8, "'")
const inches = enumeratedOptions(0, 11, '"')
const dependents = enumeratedOptions(0, 20)
/**
 * Shared by the five score fields.
 */
const scores = enumeratedOptions(0, 99)

/** The fields that decide career qualifications and training. */
export function ApplicantFields() {
  // The weight can't be typed here. Its field is a read-only row, and pressing it runs this
  // callback.
  const openWeightLog = useOpenWeightLog()
  // The dates are left out altogether for other users, and not just disabled.
  const isAwaitingTraining = useSelector(isATPSelector)
  return (
    <>
      <Field name="dateOfBirth" component={RenderDatePicker} label="Date of Birth" />
      <FormRow>
        <BorderRightContainer>
          <Field
            name="heightFeet"
            component={SelectRender<number>}
            label="Height (Ft)"
            accessibilityLabel="Height Feet"
            items={feet}
          />
        </BorderRightContainer>
        <BorderRightContainer>
          <Field
            name="heightInches"
            component={SelectRender<number>}
            label="Height (In)"
            accessibilityLabel="Height Inches"
            items={inches}
          />
        </BorderRightContainer>
        <VerticalStretchContainer style={styles.weight}>
          <Field
            name="weight"
            component={WeightFieldReadOnlyRender}
            label="Weight (lbs)"
            valueLabel="lbs"
            accessibilityLabel="Navigate to Weight Log"
            onPress={openWeightLog}
          />
        </VerticalStretchContainer>
      </FormRow>
      <FieldPair>
        <Field
          name="maritalStatus"
          component={SelectRender<string>}
          label="Marital Status"
          items={maritalStatusOptions}
        />
        <Field
          name="dependents"
          component={SelectRender<number>}
          label="Dependents"
          items={dependents}
        />
      </FieldPair>
      <Field
        name="citizenship"
        component={SelectRender<string>}
        label="Citizenship"
        items={citizenshipOptions}
      />

      <FormHeading tooltipText="ASVAB scores will help provide a better user experience and assist recruiters in recommending available careers.">
        ASVAB
      </FormHeading>
      <Score name="qtScore" label="AFQT Score" />
      <FieldPair>
        <Score name="mechanicalScore" label="Mechanical" />
        <Score name="adminScore" label="Administrative" />
      </FieldPair>
      <FieldPair>
        <Score name="generalScore" label="General" />
        <Score name="engineeringScore" label="Electrical" />
      </FieldPair>

      {isAwaitingTraining ? <TrainingDates /> : null}
    </>
  )
}

/**
 * The names are spelled out, so that a misspelled one fails to compile instead of tying the field
 * to a value that the form doesn't have.
 */
type ScoreProps = {
  name: 'qtScore' | 'mechanicalScore' | 'adminScore' | 'generalScore' | 'engineeringScore'
  label: string
}

/**
 * Fixes the value type and the items in one place, so the scores can't differ in what they accept.
 */
const Score = ({ name, label }: ScoreProps) => (
  <Field name={name} component={SelectRender<number>} label={label} items={scores} />
)

/**
 * A component of its own, so that its hooks run only for users awaiting training. The availability
 * date can be picked, but the start date is read-only.
 */
function TrainingDates() {
  // Compared with null, because a plain truth test would also hide the timestamp 0, which is a
  // valid date.
  const hasStart = useSelector(loggedInUserTrainingStartDateSelector) !== null
  // Sets the earliest availability date that the picker offers, so that a day in the past can't be
  // chosen.
  const now = useNow()
  // `format` matters when the form holds a stored number. Midnight UTC on 5 March is still 4 March
  // in Los Angeles, and `toShownDay` turns it into local noon on the 5th. A date that was just
  // picked passes through unchanged.
  return (
    <>
      <Field
        name="availabilityDate"
        component={RenderDatePicker}
        label="Availability Date"
        minimumDate={new Date(now)}
        format={toShownDay}
      />
      {hasStart ? (
        <Field
          name="trainingStartDate"
          component={RenderDatePicker}
          label="EAD Start Date - Updated by your recruiter"
          accessibilityLabel="EAD Start Date"
          readOnly
        />
      ) : null}
    </>
  )
}

// Leaves room for the unit at 320 points of width.
const styles = StyleSheet.create({ weight: { flex: 1.2 } })
