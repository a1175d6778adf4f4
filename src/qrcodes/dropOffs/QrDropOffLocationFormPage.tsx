import { StyleSheet } from 'react-native'
import { Button } from '#/components/base/Button'
import { fieldOf } from '#/components/form/Field'
import { MAX_LENGTH } from '#/components/form/limits'
import { RenderInputBox } from '#/components/form/RenderInputBox'
import { composeValidators, maxCharacterLimit, required } from '#/components/form/validators'
import { LoadingIndicator } from '#/components/lists/LoadingIndicator'
import { getMap } from '#/components/maps/getMap'
import { useInFront } from '#/components/navigation/useInFront'
import { Panel } from '#/components/panels/Panel'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { BorderRadius, FontSizes } from '#/design/tokens'
import { useCreateQrCodeLocation } from '#/qrcodes/dropOffs/queries'
import { usePosition } from '#/qrcodes/dropOffs/usePosition'
import { QrForm, QrFormHeading } from '#/qrcodes/forms/QrForm'

interface LocationValues {
  locationName: string
  locationDescription: string
}

const Field = fieldOf<LocationValues>()

const validate = composeValidators<string | undefined>(
  required,
  maxCharacterLimit(MAX_LENGTH.STANDARD),
)

/** Saves where the phone is as a place to leave codes at. */
export function QrDropOffLocationFormPage({ route }: ScreenProps<'QrDropOffLocationFormPage'>) {
  const { position, retry } = usePosition()
  const { mutate, isPending } = useCreateQrCodeLocation()
  const { openInFront } = useInFront()

  function save(
    { locationName: name, locationDescription: description }: LocationValues,
    onSaved: () => void,
  ) {
    if (!position) return
    const { lat: latitude, lng: longitude } = position
    mutate(
      { name, description, latitude, longitude },
      {
        onSuccess: (newLocation) => {
          onSaved()
          const data = { ...route.params.data, newLocation }
          openInFront(navigate(NAV_ROUTES.QR_DROP_OFF_FORM_PAGE, { data }))
        },
      },
    )
  }
  return (
    <QrForm<LocationValues>
      submitLabel="Save Location Details"
      loadingLabel="generating-qr-code"
      isLoading={isPending}
      isComplete={({ locationName, locationDescription }) =>
        Boolean(locationName && locationDescription && position)
      }
      onSubmit={save}
    >
      <QrFormHeading title="Add New Location">
        Enter your location to add it to the list.
      </QrFormHeading>
      {position ? (
        <Panel style={styles.map}>
          {getMap(
            { name: 'Current Drop Off Location' },
            position.lat,
            position.lng,
            0.0122,
            0.0021,
          )}
        </Panel>
      ) : retry ? (
        <Button style={styles.retry} onPress={retry}>
          Try Again
        </Button>
      ) : (
        <LoadingIndicator style={styles.loading} />
      )}
      <Field
        name="locationName"
        component={RenderInputBox}
        validate={validate}
        label="Location Name"
        accessibilityLabel="New Location Name"
        placeholder="Enter Location Name"
      />
      <Field
        name="locationDescription"
        component={RenderInputBox}
        validate={validate}
        label="Location Description"
        accessibilityLabel="New Location Description"
        placeholder="Enter Location Description (i.e. Suite, Floor, etc.)"
      />
    </QrForm>
  )
}

QrDropOffLocationFormPage.navigationOptions = { title: 'QR Location' }

const styles = StyleSheet.create({
  map: { height: 205, overflow: 'hidden' },
  retry: { alignSelf: 'center', width: '80%' },
  loading: {
    alignSelf: 'center',
    width: '80%',
    height: FontSizes.xl,
    borderRadius: BorderRadius,
  },
})
