import { useField } from 'react-final-form'
import { StyleSheet } from 'react-native'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { SelectRender } from '#/components/form/Select'
import { billetCode } from '#/components/form/validators'
import { TYPES_OF_COMPONENT, TYPES_OF_LEADS, TYPES_OF_SERVICE } from '#/leads/options'
import { Field, FieldPair } from '#/profile/edit/fields'
import { boolOptions } from '#/profile/options'
import { HV_RANK_OPTIONS, VD_RANK_OPTIONS } from '#/profile/ranks'

/** A recruiter's lead defaults, service and rank. */
export function RecruiterFields() {
  return (
    <>
      <FieldPair>
        <Field
          name="hideLeadsCapture"
          component={SelectRender<boolean>}
          label="Hide Leads Form"
          accessibilityLabel="Hide Leads Form Field"
          tooltipText="This will hide the leads form on your Vantor profile page."
          items={boolOptions}
          multiline={false}
        />
        <Field
          name="recruiterCode"
          component={RenderInputBox}
          label="Billet Code"
          accessibilityLabel="Billet Code Field"
          tooltipText="Add your billet id (primary folder id i.e. 13BA5) to send referrals directly to your bucket in TALLUX-TF."
          validate={billetCode}
          autoCapitalize="characters"
          maxLength={25}
          style={styles.capitals}
        />
      </FieldPair>
      <FieldPair>
        <Field
          name="recruiterComponent"
          component={SelectRender<string>}
          label="Component"
          accessibilityLabel="Component Field"
          tooltipText="Select your component and it will be pre-filled when TALLUX-TF leads are sent."
          items={TYPES_OF_COMPONENT}
          multiline={false}
        />
        <Field
          name="recruiterLeadType"
          component={SelectRender<string>}
          label="Lead Type"
          accessibilityLabel="Lead Type Field"
          tooltipText="Select your lead type and it will be pre-filled when TALLUX-TF leads are sent."
          items={TYPES_OF_LEADS}
          multiline={false}
        />
      </FieldPair>
      <FieldPair>
        <Field
          name="branchOfService"
          component={SelectRender<string>}
          label="Service"
          accessibilityLabel="Service Field"
          items={TYPES_OF_SERVICE}
          multiline={false}
        />
        <RankField />
      </FieldPair>
    </>
  )
}

const ranks = new Map([
  ['VD', VD_RANK_OPTIONS],
  ['HV', HV_RANK_OPTIONS],
])

/** The ranks depend on the chosen service. */
function RankField() {
  const { input } = useField('branchOfService', { subscription: { value: true }, allowNull: true })
  const items = input.value ? ranks.get(input.value) : []
  // No service chosen, or one missing from the options.
  if (input.value === null || !items) return null
  return (
    <Field
      name="rank"
      component={SelectRender<string>}
      label="Rank"
      accessibilityLabel="Rank Field"
      items={items}
      multiline={false}
      readOnly={!input.value}
    />
  )
}

const styles = StyleSheet.create({ capitals: { textTransform: 'uppercase' } })
