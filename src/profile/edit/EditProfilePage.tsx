/*
 * Lets signed-in users edit their own profile and sends guests to the sign-in explanation. Editor
 * reads the starting values from the store once, and ProfileForm, drawn inside the form, registers
 * it and merges what is loaded later. Saving bypasses the form's `onSubmit`, because the save
 * button dispatches it. The collapsible header reports when it closes, and the name then moves
 * into the page title. Recruiters also get their history and the careers loaded, and can change
 * their photo.
 */
import { useIsFocused, useNavigation } from '@react-navigation/core'
import arrayMutators from 'final-form-arrays'
import { useEffect, useState } from 'react'
import { useForm } from 'react-final-form'
import { StyleSheet } from 'react-native'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { careersActions } from '#/careers/requests'
import { selectAllCareers } from '#/careers/selectors'
import { Form } from '#/components/form/Form'
import { CollapsibleTabHeader } from '#/components/layout/CollapsibleTabHeader'
import { KeyboardAvoider } from '#/components/layout/KeyboardAvoider'
import { selectSessionUserId } from '#/core/auth/selectors'
import { useSetFormById } from '#/core/forms/useSetFormById'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES, STACK_ROUTES } from '#/core/navigation/routes'
import type { ScreenNavigation, ScreenOptions } from '#/core/navigation/screen'
import { noLoadingOverlay, request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import type { RootState } from '#/core/store/state'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Avatar } from '#/profile/Avatar'
import { EditProfileTabs } from '#/profile/edit/EditProfileTabs'
import { MissingProfile } from '#/profile/edit/MissingProfile'
import { ProfileSaveButton } from '#/profile/edit/ProfileSaveButton'
import { useAvatarActions } from '#/profile/edit/useAvatarActions'
import { AvatarEditButton, ProfileContainer } from '#/profile/layout'
import { ProfileHeader } from '#/profile/ProfileHeader'
import type { ProfileFormValues } from '#/profile/profileForm'
import type { User } from '#/profile/records'
import { userActions } from '#/profile/requests'
import {
  isRecruiterSelector,
  loggedInUserSelector,
  ownRecruiterExperienceSelector,
  profileInitialValuesSelector,
} from '#/profile/selectors'
import { useLoadedProfile } from '#/profile/useLoadedProfile'

/** The user's own profile: all tabs share one form and one save button. */
export function EditProfilePage() {
  const user = useSelector(loggedInUserSelector)
  // Tested before `user`, which may be missing for a guest as well. Someone with a session but no
  // user record gets MissingProfile instead of the way to sign in.
  const isGuest = useSelector(selectSessionUserId) === null
  if (isGuest) return <SignInFirst />
  return (
    <ThemeProvider palette={LightPalette}>
      <ProfileContainer>{user ? <Editor user={user} /> : <MissingProfile />}</ProfileContainer>
    </ThemeProvider>
  )
}

/** Renders nothing: sends a guest to the page that explains why to sign in. */
function SignInFirst() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  useEffect(() => {
    // A page can stay mounted beneath another one, so this waits until it is in front. If a guest
    // comes back to it, the effect runs again and sends them on once more.
    if (!isFocused) return
    // Going back from the sign-in page must not return to this one.
    if (navigation.canGoBack()) navigation.goBack()
    // With `initial: false`, React Navigation puts the first screen of the stack beneath the one
    // named here, so that going back leads there.
    const way = { screen: NAV_ROUTES.CONFIRM_NO_AUTH_PAGE, initial: false }
    dispatch(navigate(STACK_ROUTES.AUTH_STACK, way))
  }, [isFocused, navigation, dispatch])
  return null
}

// Blank and not missing, since the navigator would otherwise show the name of the route.
// `useTitle` replaces it while the header is closed.
EditProfilePage.navigationOptions = { title: ' ' } satisfies ScreenOptions

function Editor({ user }: { user: User }) {
  // The store itself and not a selector: the values are wanted once, and a subscription would
  // render the whole editor again after each change to them. Without a profile in the store, the
  // form starts empty.
  const store = useStore<RootState>()
  // Later values are merged by useLoadedProfile: new initial values would discard typed text.
  const [initialValues] = useState(() => profileInitialValuesSelector(store.getState()) ?? {})
  // True while the header is closed. Passing null to `useTitle` brings the blank title back, so
  // the name isn't shown twice.
  const [isNameCovered, setNameCovered] = useState(false)
  useTitle(isNameCovered ? user : null)
  useRecruiterData(user)

  return (
    <Form<ProfileFormValues>
      initialValues={initialValues}
      mutators={{ ...arrayMutators }}
      // ProfileSaveButton dispatches the save.
      onSubmit={() => undefined}
    >
      {() => (
        <KeyboardAvoider style={styles.editor}>
          <ProfileForm />
          <CollapsibleTabHeader
            NavigationView={EditProfileTabs}
            onHeaderClose={() => setNameCovered(true)}
            onHeaderOpen={() => setNameCovered(false)}
          >
            <Header user={user} />
          </CollapsibleTabHeader>
          <ProfileSaveButton />
        </KeyboardAvoider>
      )}
    </Form>
  )
}

/** Renders nothing: registers the form for sagas and merges loaded values into it. */
function ProfileForm() {
  // These hooks sit in a component because `useForm` finds the form through context, which exists
  // only below `Form`. Called in Editor, it would throw.
  useSetFormById(userActions.UPDATE_USER_DATA)
  useLoadedProfile(useForm<ProfileFormValues>())
  return null
}

/** Sets the person's name as the page title. */
function useTitle(person: User | null) {
  const navigation = useNavigation<ScreenNavigation>()
  const { firstName, lastName } = person ?? {}
  // Needs both names: "Ann" without a last name gives the blank title and not half a name.
  const title = firstName && lastName ? `${firstName} ${lastName}` : ' '
  useEffect(() => navigation.setOptions({ title }), [navigation, title])
}

/** Loads what only a recruiter's tabs show: the history and the careers. */
function useRecruiterData(user: User) {
  // Hooks must run in the same order on each render, so `useLoad` is called for everybody and gets
  // null in place of the request when the user isn't a recruiter.
  const isRecruiter = useSelector(isRecruiterSelector)
  const { FETCH_RECRUITER_EXPERIENCE_DATA } = userActions
  const history = request(FETCH_RECRUITER_EXPERIENCE_DATA, { id: user.id }, noLoadingOverlay)
  const careers = request(careersActions.GET_ALL_CAREERS, undefined, noLoadingOverlay)
  useLoad(useSelector(ownRecruiterExperienceSelector), isRecruiter ? history : null, {
    refresh: 'onOpen',
  })
  // Unlike the history above, the careers are requested without a `refresh` option.
  useLoad(useSelector(selectAllCareers), isRecruiter ? careers : null)
}

function Header({ user }: { user: User }) {
  // Both cases draw the same large avatar, but only a recruiter's is wrapped in a button.
  // `changePhoto` is created for everybody, because a hook can't be called conditionally.
  const isRecruiter = useSelector(isRecruiterSelector)
  const changePhoto = useAvatarActions()
  return (
    <ProfileHeader user={user} accessibilityLabel="Profile Header Name">
      {isRecruiter ? (
        <AvatarEditButton accessibilityLabel="Edit Photo" onPress={changePhoto}>
          <Avatar profile={user} type="LARGE" editable />
        </AvatarEditButton>
      ) : (
        <Avatar profile={user} type="LARGE" />
      )}
    </ProfileHeader>
  )
}

/**
 * Fills the page, so that the tabs get the space that the header and the save button leave.
 */
const styles = StyleSheet.create({ editor: { flex: 1 } })
