import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { shallowEqual, useSelector, useStore } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Padding } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { useFormValues } from '#/components/form/Form'
import { type FormContentProps, VNForm } from '#/components/form/VNForm'
import { CollapsibleTabHeader } from '#/components/layout/CollapsibleTabHeader'
import { createErrorSelector } from '#/core/common/selectors'
import { refreshForm } from '#/core/forms/refreshForm'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { useLoad } from '#/core/requests/useLoad'
import { useSendRequest } from '#/core/requests/useSendRequest'
import type { RootState } from '#/core/store/state'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { keyboard } from '#/platform/keyboard'
import { Avatar } from '#/profile/Avatar'
import { ProfileHeader } from '#/profile/ProfileHeader'
import type { RecruitFormValues } from '#/profile/records'
import { depProfileFormInitialValues } from '#/profile/recruitFormValues'
import { userActions } from '#/profile/requests'
import { selectPersonData } from '#/profile/selectors'
import { ConnectionButtons } from '#/profile/view/ConnectionButtons'
import { OverflowMenu } from '#/profile/view/OverflowMenu'
import { ProfileTabs } from '#/profile/view/ProfileTabs'
import { TrainingFields } from '#/profile/view/TrainingFields'
import { useViewedProfile, ViewedProfile } from '#/profile/view/useViewedProfile'
import { CONNECTION_TYPES, userRelationshipTypes } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { selectConnectionWith } from '#/recruiters/connections/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['PROFILE_PAGE']>

/** Another user's profile and the connection with them. */
export function ProfilePage(props: PageProps) {
  const { profile } = props.route.params
  const connection = useSelector((state: RootState) => selectConnectionWith(state, profile.id))
  return (
    <ViewedProfile value={profile}>
      <Person
        // Remounts the form for another user or a new connection, so that no value is saved for the wrong one.
        // Not for each change of the connection: a save changes it after the form's other values.
        key={[profile.id, connection?.sort, connection?.status].join()}
        {...props}
      />
    </ViewedProfile>
  )
}

ProfilePage.navigationOptions = ({ route }: PageProps) => ({ title: titleOf(route) })

ProfilePage.getId = ({ params }: Pick<PageProps['route'], 'params'>) => params.profile.id

const titleOf = ({ params }: PageProps['route']) => params.title || ' '

function Person(props: PageProps) {
  const { profile } = props.route.params
  const store = useStore<RootState>()
  const [initialValues] = useState(() => depProfileFormInitialValues(store.getState(), profile.id))
  return (
    <VNForm<RecruitFormValues>
      initialValues={initialValues}
      render={(form) => <Content {...props} {...form} />}
    />
  )
}

const selectConnectionError = createErrorSelector(userConnectionActions.UPDATE_CONNECTION)

function Content({
  form,
  dirty,
  submitting,
  handleSubmit,
  ...page
}: PageProps & FormContentProps<RecruitFormValues>) {
  const sendRequest = useSendRequest()
  const { user, connection, state, isSelf, isRecruiter, isSeenByRecruiter, isOwnRecruit } =
    useViewedProfile()
  const { id: userId } = user
  const isConnected = state === CONNECTION_TYPES.CONNECTED

  const { navigation, route } = page
  const { profile } = route.params
  useEffect(() => {
    // The header is drawn outside of the page, and so of its context.
    const headerRight = () => (
      <ViewedProfile value={profile}>
        <OverflowMenu form={form} />
      </ViewedProfile>
    )
    navigation.setOptions({ headerRight })
  }, [navigation, profile, form])

  const training = useLoad(
    useSelector((root: RootState) => selectPersonData(root, userId)).training,
    isOwnRecruit ? request(userActions.GET_USER_TRAINING_DATA, { userId }) : null,
    { refresh: 'onOpen' },
  )

  const { RECRUITER_TO_DEP, GENERAL } = userRelationshipTypes
  const { awaitingTraining } = useFormValues<RecruitFormValues>()
  const relationshipType = awaitingTraining ? RECRUITER_TO_DEP : GENERAL
  const isOtherConnection = connection?.relationshipType !== relationshipType
  // Saving the recruit succeeded and updating the connection failed: keeps the save button.
  const isHalfSaved = useSelector(selectConnectionError) !== undefined && isOtherConnection

  // The record is also saved by a page of the same person in another tab. Until a save is complete, the store holds
  // the new roles beside the former connection.
  const isComplete = !submitting && !isHalfSaved
  const stored = useSelector(
    (root: RootState) => depProfileFormInitialValues(root, userId),
    shallowEqual,
  )
  useEffect(() => {
    if (isComplete) refreshForm(form, stored)
  }, [form, stored, isComplete])

  const save = handleSubmit(async () => {
    keyboard.dismiss()
    await sendRequest(userActions.UPDATE_RECRUIT, { userId, form })
    if (!connection || !isOtherConnection) return
    // Afterwards: its response holds the recruit's roles too, which would be those from before the save.
    await sendRequest(userConnectionActions.UPDATE_CONNECTION, {
      userId: connection.id,
      connectionId: userId,
      relationshipType,
      awaitingTraining,
    })
  })

  if (isRecruiter && isConnected) return <RecruiterLayout {...page} />

  const showsTraining = isConnected && isSeenByRecruiter && !isSelf
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={showsTraining ? Padding.bottom.l : styles.alone}>
        <Header />
        {showsTraining ? (
          <TrainingBlock>
            <TrainingFields load={training} />
          </TrainingBlock>
        ) : null}
      </ScrollView>
      <ConnectionButtons />
      {showsTraining && (dirty || isHalfSaved) ? (
        <SubmitButton accessibilityLabel="Save Changes Button" disabled={submitting} onPress={save}>
          Save Changes
        </SubmitButton>
      ) : null}
    </View>
  )
}

/** A connected recruiter's profile, with tabs for the history. */
function RecruiterLayout({ route, navigation }: PageProps) {
  const { name } = useViewedProfile()
  const [isOpen, setIsOpen] = useState(true)
  // Shows the name in the title while the header is collapsed.
  const usual = titleOf(route)
  const title = isOpen ? usual : name || usual
  useEffect(() => {
    navigation.setOptions({ title })
    // Once disconnected, the page has another layout, which shows the name itself.
    return () => navigation.setOptions({ title: usual })
  }, [navigation, title, usual])
  return (
    <ThemeProvider palette={LightPalette}>
      <View style={styles.recruiter}>
        <CollapsibleTabHeader
          NavigationView={ProfileTabs}
          onHeaderOpen={() => setIsOpen(true)}
          onHeaderClose={() => setIsOpen(false)}
        >
          <Header />
        </CollapsibleTabHeader>
      </View>
    </ThemeProvider>
  )
}

function Header() {
  const { user } = useViewedProfile()
  return (
    <ProfileHeader user={user} accessibilityLabel="User Name">
      <Avatar
        type="LARGE"
        profile={user}
        accessibilityRole="image"
        accessibilityLabel="Avatar Picture"
      />
    </ProfileHeader>
  )
}

const TrainingBlock = styled(View, ({ background }) => ({
  borderTopWidth: 1,
  borderTopColor: background.accent,
}))

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: DarkPalette.background.level1 },
  alone: { flexGrow: 1, justifyContent: 'center' },
  recruiter: { flex: 1, backgroundColor: LightPalette.background.level0 },
})
