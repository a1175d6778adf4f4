import { Fragment } from 'react'
import { Field } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import {
  composeValidators,
  required,
  uniqueWithinFieldArray,
  website,
} from '#/components/form/validators'
import { Divider } from '#/components/lists/Divider'
import { SelectableEntry, toggled } from '#/profile/edit/recruiter/SelectableEntry'
import { lowerCaseSite } from '#/profile/edit/recruiter/splicePrefix'
import { isBlank, type useEntries } from '#/profile/edit/recruiter/useEntries'

type RecruiterDocumentFieldsProps = {
  fields: ReturnType<typeof useEntries>
  /** Selection mode. */
  isDeleting: boolean
  /** Indices of the selected documents. */
  selectedDocuments: readonly number[]
  setSelectedDocuments: (places: readonly number[]) => void
}

const title = composeValidators<string>(
  required,
  uniqueWithinFieldArray('documents', 'documentTitle'),
)
const link = composeValidators<string>(required, website)

/** The documents on a recruiter's lead form: a title and a link each. */
export function RecruiterDocumentFields({
  fields: { entries },
  isDeleting,
  selectedDocuments,
  setSelectedDocuments,
}: RecruiterDocumentFieldsProps) {
  return entries.map((value, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: documents have no id
    <Fragment key={index}>
      {index ? <Divider /> : null}
      <SelectableEntry
        label={`Document ${index + 1}`}
        isSelecting={isDeleting}
        isSelected={selectedDocuments.includes(index)}
        onSelect={() => setSelectedDocuments(toggled(selectedDocuments, index))}
      >
        <Field
          name={`documents[${index}].documentTitle`}
          component={RenderInputBox}
          label={`Document Title #${index + 1}`}
          accessibilityLabel="Document Title"
          validate={title}
          maxLength={MAX_LENGTH.STANDARD}
          autoFocus={isBlank(value)}
        />
        <Field
          name={`documents[${index}].documentLink`}
          component={RenderInputBox}
          label="Link"
          accessibilityLabel="Document Link"
          validate={link}
          format={lowerCaseSite}
          parse={lowerCaseSite}
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="url"
        />
      </SelectableEntry>
    </Fragment>
  ))
}
