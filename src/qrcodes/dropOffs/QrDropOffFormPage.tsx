/*
 * Runs the form that ties a code to the location where a copy was left. The route brings the
 * verified code, an optional warning and, after a location was added, that new location. Locations
 * come from a query and are merged with the new one for the picker. Saving asks for confirmation
 * if there is a warning, sends the record, then reports success to the form and goes back.
 */
import { useEffect } from 'react'
import { useForm } from 'react-final-form'
import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { fieldOf } from '#/components/form/Field'
import { FilteredPicker } from '#/components/form/FilteredPicker'
import { InputBox } from '#/components/form/InputBox'
import { required } from '#/components/form/validators'
import { LoadState } from '#/components/lists/LoadState'
import { useInFront } from '#/components/navigation/useInFront'
import { goBack, navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { queryLoad } from '#/core/queries/queryLoad'
import { confirm } from '#/platform/confirm'
import { locationOptions } from '#/qrcodes/dropOffs/locationOptions'
import { useCreateQrDropOff, useGetQrLocations } from '#/qrcodes/dropOffs/queries'
import { LongTextField } from '#/qrcodes/forms/LongTextField'
import { QrForm, QrFormHeading } from '#/qrcodes/forms/QrForm'
import type { QrLocation } from '#/qrcodes/records'

interface DropOffValues {
  /** The key of a location. */
  location: string
  /**
   * Optional, and left out of the request when empty.
   */
  notes?: string
}

/**
 * Created once for the module. Making it inside the page would give a new component type on each
 * render, and React would remount the input and lose its focus.
 */
const Field = fieldOf<DropOffValues>()

/** Records that a printed copy of a code was left somewhere. */
export function QrDropOffFormPage({ route }: ScreenProps<'QrDropOffFormPage'>) {
  const dispatch = useDispatch()
  const { openInFront } = useInFront()
  const { data } = route.params
  const { qrCode, status, newLocation } = data
  const query = useGetQrLocations()
  const load = queryLoad(query)
  // The new location is passed in separately, so the picker can have an entry even when the query
  // failed or has not answered. That is why the error below is shown just when the list is empty
  // as well.
  const locations = locationOptions(query.data ?? [], newLocation)
  const { mutate, isPending } = useCreateQrDropOff()

  async function save({ location, notes }: DropOffValues, onSaved: () => void) {
    // Without a warning the save goes ahead with no question.
    const message = status?.warning
    const question = { title: 'QR Code Warning', no: 'Cancel', yes: 'Continue' }
    // Declining ends here, before anything is sent. As onSaved is not called either, the form is
    // not told of a save and the page stays open.
    if (message && !(await confirm({ ...question, message }))) return
    // The form value is already the location's key. Location 'L1' and code 'Q1' without notes send
    // { locationSort: 'L1', qrSort: 'Q1' }.
    const body = { locationSort: location, qrSort: qrCode.sort }
    mutate(notes ? { ...body, dropOffNotes: notes } : body, {
      onSuccess: () => {
        // Called before going back, so the form learns of the save while the page is still there.
        // A failed request reaches neither step.
        onSaved()
        openInFront(goBack())
      },
    })
  }
  // The form counts as complete with a location and a named code; notes are not needed. The
  // attached code is shown read-only through the placeholder, so it is not one of the form's
  // values. The button for a new location passes the same route data on to the next page.
  return (
    <QrForm<DropOffValues>
      submitLabel="SAVE DROP OFF DETAILS"
      loadingLabel="generating-qr-code"
      isLoading={isPending || query.isLoading}
      isComplete={({ location }) => Boolean(location && qrCode.name)}
      onSubmit={save}
    >
      <SelectAddedLocation location={newLocation} />
      <QrFormHeading title="QR Drop Off Details">
        Provide details on this QR code for future context, comparison, and reporting.
      </QrFormHeading>
      {load.state === 'failed' && !locations.length ? (
        <LoadState load={load} what="locations" />
      ) : (
        <Field
          name="location"
          component={FilteredPicker<string>}
          validate={required}
          label="Location Name"
          accessibilityLabel="Location Name"
          placeholder="Select Location"
          placeholderTextColor="subtle"
          searchPlaceholder="Search Location"
          items={locations}
        />
      )}
      <LongTextField
        name="notes"
        label="Notes"
        accessibilityLabel="Drop Off Location Notes Text Box"
        placeholder="Eg, Names, date, etc."
      />
      <InputBox
        readOnly
        label="Attached QR Code"
        accessibilityLabel="Attached QR Code"
        placeholder={qrCode.name}
      />
      <Button
        appearance="rectangle"
        variant="ghost"
        onPress={() => dispatch(navigate(NAV_ROUTES.QR_DROP_OFF_LOCATION_FORM_PAGE, { data }))}
      >
        ADD NEW LOCATION
      </Button>
    </QrForm>
  )
}

QrDropOffFormPage.navigationOptions = { title: 'QR Code Drop Off' }

/** Renders nothing. New initial values would select the location too, but discard the typed notes. */
function SelectAddedLocation({ location }: { location?: QrLocation }) {
  // The hook needs the form's context, which exists just inside QrForm. This is why the selection
  // lives in a child component and not in the page itself.
  const form = useForm<DropOffValues>()
  const sort = location?.sort
  // Depends on the key and not on the location object. A new object with the same key does not run
  // the effect again, so a different location picked by hand since then is kept.
  useEffect(() => {
    if (sort) form.change('location', sort)
  }, [form, sort])
  return null
}
