/*
 * Shows questions about service, relocation, insurance and working hours as toggles, each tied by
 * its `name` to one value of the profile form.
 */
import { ToggleRender } from '#/components/form/Toggle'
import { EditTab } from '#/profile/edit/EditTab'
import { Field } from '#/profile/edit/fields'

/**
 * Keeps no state and saves nothing: it counts on being drawn inside the form of EditProfilePage,
 * whose save button covers these answers too.
 */
export function ConsiderationsTab() {
  return (
    <EditTab>
      <Field
        name="priorMilitary"
        component={ToggleRender}
        label="Do you have prior military service?"
      />
      <Field name="relocate" component={ToggleRender} label="Are you willing to relocate?" />
      <Field
        name="wantsInsurance"
        component={ToggleRender}
        label="Is medical insurance important?"
      />
      <Field name="partTime" component={ToggleRender} label="Do you want to work part time?" />
      <Field name="fullTime" component={ToggleRender} label="Do you want to work full time?" />
    </EditTab>
  )
}
