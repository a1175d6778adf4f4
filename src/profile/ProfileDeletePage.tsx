/*
 * Takes the user through the deletion of the account on a single route, with the current step
 * worked out on each render instead of being stored. `isWarned` leads from INITIAL to VERIFY, and
 * the route parameter `passwordVerified` leads on to CONFIRMATION. One key then selects both the
 * texts in `steps` and the action in `proceed`. The typed password stays in the state of the page,
 * since it goes out first with VERIFY_PASSWORD and again with DELETE_PROFILE.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { useTakeFocus } from '#/components/dialogs/useTakeFocus'
import { KeyboardScrollView } from '#/components/layout/KeyboardScrollView'
import { lightNavigationOptions } from '#/components/navigation/options'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { AccountDeletion } from '#/design/drawings/AccountDeletion'
import { DeletionWarning } from '#/design/drawings/DeletionWarning'
import type { IconComponent } from '#/design/icons/icon'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { DeleteProfileForm } from '#/profile/DeleteProfileForm'
import { userActions } from '#/profile/requests'

interface Step {
  Picture?: IconComponent
  heading: string
  description: string
  button: string
}

/**
 * `satisfies` checks the entries against `Step` but keeps the three keys as literal types, so a
 * lookup with an unknown key fails to compile. A new step needs an entry here, one in `proceed`
 * and a case in the choice of `step`.
 */
const steps = {
  INITIAL: {
    Picture: AccountDeletion,
    heading: 'Delete your account',
    description:
      'Deleting your account is permanent and means your account info, progress within the app and message history will be deleted.',
    button: 'Continue',
  },
  VERIFY: {
    heading: 'Verify your account',
    description:
      'To continue with account deletion, please verify your account by entering your Vantor password.',
    button: 'Verify',
  },
  CONFIRMATION: {
    Picture: DeletionWarning,
    heading: 'Are you sure you want to delete your account?',
    description:
      'This action cannot be reversed.  Your Vantor data will not be recovered if you reactivate your account.',
    button: 'Yes, Delete my account',
  },
} satisfies Record<string, Step>

type DeletePageProps = ScreenProps<(typeof NAV_ROUTES)['PROFILE_DELETE_PAGE']>

/** Deletes the account in three steps: warning, password, confirmation. */
export function ProfileDeletePage({ route }: DeletePageProps) {
  const dispatch = useDispatch()
  const [isWarned, setIsWarned] = useState(false)
  // Kept here and not in StepView, which is mounted anew for each step and would lose it before
  // the confirmation.
  const [password, setPassword] = useState('')
  // VERIFY_PASSWORD navigates here again with this parameter.
  const isVerified = route.params?.passwordVerified
  // The parameter is tested first, so it wins over `isWarned`. With neither set the step is
  // INITIAL, after the first button it is VERIFY, and once `passwordVerified` is true it is
  // CONFIRMATION, whatever `isWarned` says.
  const step = isVerified ? 'CONFIRMATION' : isWarned ? 'VERIFY' : 'INITIAL'
  // The annotation is needed: VERIFY has no `Picture`, and without the wider type this
  // destructuring would not compile.
  const { Picture, heading, description, button }: Step = steps[step]

  // Used by the button and by the keyboard. It doesn't change the step itself: the page stays on
  // VERIFY until the parameter arrives.
  const verify = () => dispatch(request(userActions.VERIFY_PASSWORD, { password }))
  const proceed = {
    INITIAL: () => setIsWarned(true),
    VERIFY: verify,
    CONFIRMATION: () => dispatch(request(userActions.DELETE_PROFILE, { password })),
  }
  return (
    <StepView key={step} takesFocus={step !== 'INITIAL'}>
      <KeyboardScrollView style={styles.page} contentContainerStyle={styles.content}>
        {Picture ? <Picture size={175} /> : null}
        <Heading scale="xl" style={styles.centered}>
          {heading}
        </Heading>
        <Text weight="subheading" style={styles.centered}>
          {description}
        </Text>
        {step === 'VERIFY' ? (
          <DeleteProfileForm password={password} setPassword={setPassword} onSubmit={verify} />
        ) : null}
        <Button variant="secondary" onPress={proceed[step]}>
          {button}
        </Button>
        <Button
          variant="tertiary"
          style={styles.cancel}
          onPress={() => dispatch(navigate(NAV_ROUTES.SETTINGS_PAGE))}
        >
          Cancel
        </Button>
      </KeyboardScrollView>
    </StepView>
  )
}

/** Remounted for each step, so that it starts scrolled to the top, away from its button. */
function StepView({ takesFocus, children }: { takesFocus: boolean; children: ReactNode }) {
  // The `key` in the page gives each step a new view and a new ref, so the focus hook starts
  // afresh with each of them. Its flag is false for INITIAL alone.
  const view = useRef<ComponentRef<typeof View>>(null)
  useTakeFocus(view, takesFocus)
  return (
    <View ref={view} tabIndex={-1} style={styles.fill}>
      {children}
    </View>
  )
}

ProfileDeletePage.navigationOptions = { ...lightNavigationOptions, title: 'Delete Account' }

/**
 * `flexGrow` stretches the content to the height of the page, so that a short step is centered,
 * while a longer one can still scroll.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  fill: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.m,
    padding: Spacing.l,
  },
  centered: { textAlign: 'center' },
  cancel: { marginTop: Spacing.l },
})
