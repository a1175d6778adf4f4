import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { VerifyEmail } from '#/auth/VerifyEmail'
import { navigate } from '#/core/navigation/requests'
import { type MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { DarkPalette, withOpacity } from '#/design/palettes'
import { userActions } from '#/profile/requests'
import { selectVerifyEmailErrors } from '#/profile/selectors'

type Props = ScreenProps<(typeof MODAL_ROUTES)['EMAIL_VERIFICATION_MODAL']>

/** Asks for the verification code sent to a new email address. */
export function EmailVerificationModal({ route }: Props) {
  const { email, redirect } = route.params
  const dispatch = useDispatch()
  const error = useSelector(selectVerifyEmailErrors)
  const leave = () => dispatch(navigate(NAV_ROUTES.EDIT_PROFILE_PAGE))

  return (
    <View style={styles.backdrop}>
      <VerifyEmail
        title="Edit Account Details"
        email={email}
        error={error}
        onVerify={(verificationCode) => {
          const change = { email, verificationCode, redirect }
          dispatch(request(userActions.VERIFY_USER_EMAIL_CHANGE, change))
        }}
        onResend={() => dispatch(request(userActions.CHANGE_USER_EMAIL, { email }))}
        onChangeEmail={leave}
        onDismiss={leave}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: withOpacity(DarkPalette.background.level0, 0.8) },
})
