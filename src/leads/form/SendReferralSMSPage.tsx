import arrayMutators from 'final-form-arrays'
import { useEffect } from 'react'
import { useForm } from 'react-final-form'
import { StyleSheet, View } from 'react-native'
import { DelayedLoadingView } from '#/components/base/LoadingView'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Text } from '#/components/base/Text'
import { useFormValues } from '#/components/form/Form'
import { PhoneNumberInput } from '#/components/form/PhoneNumberInput'
import { OF_ANOTHER_PERSON } from '#/components/form/textProps'
import { VNForm } from '#/components/form/VNForm'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import type { ScreenProps } from '#/core/navigation/screen'
import { noLoadingOverlay } from '#/core/requests/request'
import { useSendRequest } from '#/core/requests/useSendRequest'
import { LightPalette } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'
import { OfflineModeBanner } from '#/leads/offline/OfflineModeBanner'
import { referralActions } from '#/leads/requests'

/** The form library drops an entry whose only field was emptied. */
type Numbers = { phoneNumbers?: ({ value?: string } | undefined)[] }

const LIST = 'phoneNumbers'
const EMPTY: Numbers = { phoneNumbers: [{ value: '' }] }
const DIGITS = 10

const valuesOf = ({ phoneNumbers = [] }: Numbers) => phoneNumbers.map((entry) => entry?.value ?? '')

/** Has a request for details texted to one or more numbers. */
export function SendReferralSMSPage({ route }: ScreenProps<'SendReferralSMSPage'>) {
  const sendRequest = useSendRequest()
  const fastTrack = route.params?.fastTrack

  /** Until this settles the form ignores further presses, which would text everybody again. */
  async function sendText(values: Numbers) {
    const phoneNumbers = [...new Set(valuesOf(values))]
    const texts = { phoneNumbers, fastTrack }
    await sendRequest(referralActions.SEND_MESSAGES_VIA_SMS, texts, noLoadingOverlay)
  }

  return (
    <VNForm<Numbers>
      id={referralActions.SEND_MESSAGES_VIA_SMS}
      initialValues={EMPTY}
      mutators={{ ...arrayMutators }}
      render={({ handleSubmit, submitting }) => (
        <View style={styles.page}>
          <KeyboardScrollView
            footer={<SubmitButton onPress={handleSubmit(sendText)}>Send Text Message</SubmitButton>}
          >
            <OfflineModeBanner />
            <Text style={styles.text}>
              A request for additional information will be sent to the phone numbers provided.
            </Text>
            <PhoneNumbers isSingle={fastTrack === true} />
          </KeyboardScrollView>
          {submitting ? <DelayedLoadingView /> : null}
        </View>
      )}
    />
  )
}

SendReferralSMSPage.navigationOptions = {
  title: 'Referral',
  animation: 'none',
  palette: LightPalette,
} as const

/** Appends an empty field after a complete number, and removes emptied ones. */
function PhoneNumbers({ isSingle }: { isSingle: boolean }) {
  const form = useForm()
  const numbers = valuesOf(useFormValues<Numbers>())
  const entered = numbers.join()
  useEffect(() => {
    if (isSingle) return
    const values = entered.split(',')
    const last = values.length - 1
    const { push, remove } = form.mutators
    form.batch(() => {
      if (values[last]?.length === DIGITS) push?.(LIST, { value: '' })
      for (let index = last - 1; index >= 0; index--) if (!values[index]) remove?.(LIST, index)
    })
  }, [form, entered, isSingle])

  return (
    <View style={styles.numbers}>
      {numbers.map((_, index) => (
        <PhoneNumberInput
          // biome-ignore lint/suspicious/noArrayIndexKey: an entry is identified by its place alone
          key={index}
          name={`${LIST}[${index}].value`}
          label="Phone Number"
          accessibilityLabel="Phone Number"
          {...OF_ANOTHER_PERSON}
          autoFocus
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  text: { margin: Spacing.m, textAlign: 'center' },
  numbers: {
    marginHorizontal: Spacing.s,
    overflow: 'hidden',
    borderRadius: BorderRadius,
    backgroundColor: LightPalette.background.level0,
  },
})
