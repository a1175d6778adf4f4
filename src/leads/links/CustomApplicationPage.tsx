/*
 * Collects an event type and optional notes, and sends them off as a CREATE_QR request. The page
 * owns the Form and its submit handler; the inner component draws the fields and calls that
 * handler through `onNext`. The page doesn't navigate by itself: pressing NEXT only dispatches the
 * request, and whatever follows depends on how that is handled. The chosen event type is the one
 * value the button insists on.
 */
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { fieldOf } from '#/components/form/Field'
import { Form, useFormValues } from '#/components/form/Form'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { SelectRender } from '#/components/form/Select'
import { FieldScrollView } from '#/components/layout/FieldScrollView'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import {
  BilletCodeWarning,
  ShowMissingRankWarningBanner,
  StudentRecruiterWarning,
} from '#/leads/banners'
import { useRecruiterInformation } from '#/leads/recruiterRecord'
import { referralActions } from '#/leads/requests'
import { useEventTypes } from '#/leads/useEventTypes'
import { CustomApplicationPageTextContainer } from '#/qrcodes/card/customQrParts'

/**
 * The values of the form, sent as they are as the parameters of CREATE_QR. Both are optional
 * because the form starts without them.
 */
type CustomLink = { secondarySource?: string; notes?: string }

/**
 * Made once for the module. A component type created during a render would be a new one each time,
 * and React would remount the input and drop its focus.
 */
const Field = fieldOf<CustomLink>()

/** The first step to an application link of its own for an event. */
export function CustomApplicationPage() {
  const dispatch = useDispatch()
  return (
    <Form<CustomLink>
      onSubmit={(values) => {
        dispatch(request(referralActions.CREATE_QR, values))
      }}
    >
      {({ handleSubmit }) => <CustomApplicationForm onNext={handleSubmit} />}
    </Form>
  )
}

CustomApplicationPage.navigationOptions = {
  title: 'Custom Application Link',
  palette: LightPalette,
}

/**
 * A component of its own, rendered inside the Form, so that `useFormValues` has a surrounding form
 * to read from.
 */
function CustomApplicationForm({ onNext }: { onNext: () => void }) {
  const eventTypes = useEventTypes()
  // Watched so that NEXT follows the selection: with undefined or an empty string the button stays
  // disabled, and notes alone don't enable it.
  const { secondarySource } = useFormValues<CustomLink>()
  // Goes from false to true and never back, so the notes field, once opened, stays until the page
  // unmounts. Because the field mounts only on that press, its `autoFocus` takes effect then and
  // not when the page opens.
  const [hasNotes, setHasNotes] = useState(false)
  // Preloads the recruiter's record, which the next page prints.
  useRecruiterInformation()

  return (
    <ContentPanel>
      <FieldScrollView>
        <BilletCodeWarning />
        <StudentRecruiterWarning />
        <ShowMissingRankWarningBanner />
        <CustomApplicationPageTextContainer>
          <Text weight="heading" scale="l" tone="subtle">
            1 of 2
          </Text>
          <Text weight="subheading" scale="l">
            Add Event Type:
          </Text>
        </CustomApplicationPageTextContainer>
        <Field
          name="secondarySource"
          component={SelectRender<string>}
          label="Event Type"
          placeholder="Select Event Type"
          placeholderTextColor="nonessential"
          items={eventTypes}
        />
        {hasNotes ? (
          <Field
            name="notes"
            component={RenderInputBox}
            label="Notes (Optional)"
            accessibilityLabel="Notes (Optional)"
            placeholder="Eg, Location name and date"
            multiline
            numberOfLines={3}
            maxLength={MAX_LENGTH.LONG}
            autoFocus
          />
        ) : (
          <Button variant="ghost" onPress={() => setHasNotes(true)}>
            + add notes
          </Button>
        )}
      </FieldScrollView>
      <SubmitButton disabled={!secondarySource} onPress={onNext}>
        NEXT
      </SubmitButton>
    </ContentPanel>
  )
}
