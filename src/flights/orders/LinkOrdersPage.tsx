/*
 * Asks a graduate for a nine-digit number and sends it, with the week group id from the route, to
 * the backend. A valid submit runs findOrders, which starts the connect mutation; once that
 * succeeds, the callback given to the hook opens the orders page in front. A failure stays on the
 * page as text below the field. Leaving the page wipes both the form and the state of the mutation
 * through ForgetOnLeave, so coming back means typing the number again.
 */
import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { useForm } from 'react-final-form'
import { StyleSheet, View } from 'react-native'
import { SubmitButton } from '#/components/base/SubmitButton'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { DigitsInputBox } from '#/components/form/DigitsInputBox'
import { Field } from '#/components/form/Field'
import { Form } from '#/components/form/Form'
import { composeValidators, minLength, required } from '#/components/form/validators'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import { BmtWeekVideo } from '#/components/media/BmtWeekVideo'
import { useInFront } from '#/components/navigation/useInFront'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { Spacing } from '#/design/tokens'
import { ordersOptions } from '#/flights/orders/ordersOptions'
import { errorTextOf, useWeekGroupOrdersConnect } from '#/flights/orders/queries'
import { useCoinsPhoto } from '#/flights/orders/useCoinsPhoto'
import { keyboard } from '#/platform/keyboard'

interface SocialValues {
  /** Nine digits, kept in memory alone until the page is left and the request has a response. */
  graduateSocial: string
}

/**
 * With nine digits, dashes after the third and the fifth give the 000-00-0000 of the placeholder.
 * The validator below takes its minimum from the same length, so the input and the check cannot
 * drift apart.
 */
const SOCIAL_SECURITY_NUMBER = { length: 9, dashes: [3, 5] } as const

/**
 * Built once, outside the component, so that the field gets the same function on each render. An
 * empty field or one with eight digits leaves the form invalid, which disables the button.
 */
const validate = composeValidators<string | undefined>(
  required,
  minLength(SOCIAL_SECURITY_NUMBER.length),
)

/** Links the account to the orders of a graduate of the scanned week group. */
export function LinkOrdersPage({ route }: ScreenProps<'LinkOrdersPage'>) {
  const { openInFront } = useInFront()
  // Not passed to `mutate`, whose callbacks ForgetOnLeave drops.
  const { mutate, reset, isPending, isSuccess, error } = useWeekGroupOrdersConnect(() =>
    openInFront(navigate(NAV_ROUTES.VIEW_ORDERS_PAGE)),
  )
  // The id exactly as it was scanned. ScanWeekGroupPage navigates here only after the backend has
  // accepted it.
  const { scannedWeekGroupId: weekGroupId } = route.params

  function findOrders({ graduateSocial: social }: SocialValues) {
    // It would cover what the page says when there are none.
    keyboard.dismiss()
    mutate({ weekGroupId, social })
  }
  // The button also stays disabled after a success, so the number can't be sent a second time
  // while the next page opens. Resetting the mutation on leaving enables it again.
  return (
    <Form<SocialValues> onSubmit={findOrders}>
      {({ invalid, handleSubmit }) => (
        <Page>
          <ForgetOnLeave forgetRequest={reset} />
          <KeyboardScrollView
            footer={
              <SubmitButton
                accessibilityLabel="Connect Orders Button"
                disabled={invalid || isSuccess}
                loading={isPending}
                onPress={handleSubmit}
              >
                Find My Orders
              </SubmitButton>
            }
          >
            <Introduction />
            <Field
              name="graduateSocial"
              component={DigitsInputBox}
              pattern={SOCIAL_SECURITY_NUMBER}
              validate={validate}
              label="Social Security Number"
              accessibilityLabel="Enter Social Security Number"
              placeholder="000-00-0000"
              autoComplete="off"
              importantForAutofill="no"
            />
            {error ? (
              <WenloErrorContainer>
                <Text tone="negative" style={styles.centred}>
                  {errorTextOf(error)}
                </Text>
              </WenloErrorContainer>
            ) : null}
          </KeyboardScrollView>
        </Page>
      )}
    </Form>
  )
}

LinkOrdersPage.navigationOptions = ordersOptions('CONNECT ORDERS')

/**
 * Clears the social security number when the user leaves the page. The page stays mounted below the
 * next one, and would keep the number in its form and in the mutation cache. Renders nothing.
 */
function ForgetOnLeave({ forgetRequest }: { forgetRequest: () => void }) {
  // `useForm` works only below a Form. That is why this is a component rendered inside the form
  // and not a hook called by LinkOrdersPage.
  const form = useForm<SocialValues>()
  // Nothing happens on focus: the effect only returns a cleanup, which runs on blur and on
  // unmount. The callback must keep its identity between renders, because a new one would run the
  // cleanup of the old one and empty the field while the user types.
  useFocusEffect(
    useCallback(
      () => () => {
        // Puts values and field states back to their start, as if the form had just been opened.
        form.restart()
        // Clears `error` and `isSuccess` too, so an old refusal is not shown on return.
        forgetRequest()
      },
      [form, forgetRequest],
    ),
  )
  return null
}

function Introduction() {
  // The picture is optional. Until the store has one, the heading and its text are left out and
  // the form can be used without them.
  const photo = useCoinsPhoto()
  if (!photo) return null
  return (
    <>
      <WenloImageHeader>
        <BmtWeekVideo image={photo} textOverlay="Retrieve Orders" />
      </WenloImageHeader>
      <WenloImageHeaderText>
        Congratulations on completing BMT. Please enter your SSN below to view your orders.
      </WenloImageHeaderText>
    </>
  )
}

const Page = styled(View, (palette) => ({ flex: 1, backgroundColor: palette.background.level0 }))

/**
 * The height follows from the width: a screen 375 wide gives a picture 211 high.
 */
const WenloImageHeader = styled(View, { width: '100%', aspectRatio: 375 / 211 })

const WenloImageHeaderText = styled(Text, { padding: Spacing.m })

const WenloErrorContainer = styled(View, { alignItems: 'center', padding: Spacing.m })

const styles = StyleSheet.create({ centred: { textAlign: 'center' } })
