import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { InfoTooltip } from '#/components/form/InfoTooltip'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { googleBusinessPageUrlValidator, website } from '#/components/form/validators'
import { SectionDivider } from '#/components/layout/tabParts'
import { Divider } from '#/components/lists/Divider'
import { actionTypes, showActionSheet } from '#/components/sheets/showActionSheet'
import { Spacing } from '#/design/tokens'
import { EditTab } from '#/profile/edit/EditTab'
import { FormHeading } from '#/profile/edit/FormHeading'
import { Field } from '#/profile/edit/fields'
import { InfoNote } from '#/profile/edit/recruiter/InfoNote'
import { RecruiterDocumentFields } from '#/profile/edit/recruiter/RecruiterDocumentFields'
import { SectionHeadingMenu } from '#/profile/edit/recruiter/SectionHeadingMenu'
import { businessPageTooltip, socialNetworks } from '#/profile/edit/recruiter/siteLinks'
import { useEntries } from '#/profile/edit/recruiter/useEntries'
import { WebsiteLabelField } from '#/profile/edit/recruiter/WebsiteLabelField'
import { RecruiterWebPageLinks } from '#/qrcodes/RecruiterWebPageLinks'

/** Settings of a recruiter's public page. */
export function MySiteTab() {
  return (
    <EditTab>
      <RecruiterWebPageLinks />
      <Divider />
      <InfoNote text="Service & Education information will also be shown on your personalized website" />
      <Divider />
      <Field
        name="websiteOverview"
        component={RenderInputBox}
        label="Bio"
        accessibilityLabel="Bio"
        multiline
        numberOfLines={5}
        showCharacterCount
        maxCharacterCount={MAX_LENGTH.LONG}
        maxLength={MAX_LENGTH.LONG}
      />
      <SectionDivider />
      <FormHeading scale="m">Social Media Links</FormHeading>
      {socialNetworks.map(({ name, label, urlDomain }) => (
        <WebsiteLabelField
          key={name}
          name={name}
          label={label}
          accessibilityLabel={`${label} URL`}
          urlDomain={urlDomain}
          placeholder="firstname_lastname"
          validate={website}
        />
      ))}
      <FormHeading scale="m" tooltipText={businessPageTooltip}>
        Google Business Profile
      </FormHeading>
      <WebsiteLabelField
        name="googleBusinessPageUrl"
        label="URL"
        accessibilityLabel="Google Business Profile URL"
        urlDomain=""
        validate={googleBusinessPageUrlValidator}
      />
      <FormHeading
        scale="m"
        tooltipText="This is a link to your Setmore, Calendly, or other appointment scheduling service."
      >
        Appointment Scheduling
      </FormHeading>
      <WebsiteLabelField
        name="calendarLink"
        label="Link"
        accessibilityLabel="Appointment Scheduling URL"
        urlDomain=""
        validate={website}
      />
      <Documents />
    </EditTab>
  )
}

const MOST_DOCUMENTS = 5

function Documents() {
  const fields = useEntries('documents')
  const [isDeleting, setIsDeleting] = useState(false)
  const [selectedDocuments, setSelectedDocuments] = useState<readonly number[]>([])
  const { length } = fields.entries

  function openDocumentActionSheet() {
    const select = {
      title: 'Select Document',
      type: actionTypes.DESTRUCTIVE,
      action: () => setIsDeleting(true),
    }
    void showActionSheet({ actions: length ? [select] : [] })
  }

  function deleteSelected() {
    setIsDeleting(false)
    fields.remove(selectedDocuments)
    setSelectedDocuments([])
  }

  return (
    <>
      <SectionHeadingMenu title="Documents" showOverflow callback={openDocumentActionSheet}>
        <InfoTooltip tooltipText="These links show up on your recruiter lead form." />
      </SectionHeadingMenu>
      <RecruiterDocumentFields
        fields={fields}
        isDeleting={isDeleting}
        selectedDocuments={selectedDocuments}
        setSelectedDocuments={setSelectedDocuments}
      />
      <View style={styles.buttons}>
        {isDeleting ? (
          <>
            <Button variant="negative" onPress={deleteSelected}>
              Delete
            </Button>
            <Button variant="ghost" onPress={() => setIsDeleting(false)}>
              Cancel
            </Button>
          </>
        ) : (
          <Button variant="secondary" disabled={length >= MOST_DOCUMENTS} onPress={fields.add}>
            + Add Document
          </Button>
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'center', width: '80%', gap: Spacing.m, marginVertical: Spacing.m },
})
