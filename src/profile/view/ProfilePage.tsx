import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { SubmitButton } from '#/components/base/SubmitButton'
import { Padding } from '#/components/base/spacing'
import { styled } from '#/components/base/styled'
import { useFormValues } from '#/components/form/Form'
import { type FormContentProps, VNForm } from '#/components/form/VNForm'
import { CollapsibleTabHeader } from '#/components/layout/CollapsibleTabHeader'
import { createErrorSelector, createIsLoadingSelector } from '#/core/common/selectors'
import type { NAV_ROUTES } from '#/core/navigation/routes'
import type { ScreenProps } from '#/core/navigation/screen'
import { request } from '#/core/requests/request'
import { action } from '#/core/requests/requestType'
import { useLoad } from '#/core/requests/useLoad'
import type { RootState } from '#/core/store/state'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { keyboard } from '#/platform/keyboard'
import { Avatar } from '#/profile/Avatar'
import { ProfileHeader } from '#/profile/ProfileHeader'
import type { RecruitFormValues } from '#/profile/records'
import { depProfileFormInitialValues } from '#/profile/recruitFormValues'
import { userActions } from '#/profile/requests'
import { selectedUserSelector, userStateSelector } from '#/profile/selectors'
import { ConnectionButtons } from '#/profile/view/ConnectionButtons'
import { OverflowMenu } from '#/profile/view/OverflowMenu'
import { ProfileTabs } from '#/profile/view/ProfileTabs'
import { TrainingFields } from '#/profile/view/TrainingFields'
import { useViewedProfile } from '#/profile/view/useViewedProfile'
import { CONNECTION_TYPES, userRelationshipTypes } from '#/recruiters/connections/records'
import { userConnectionActions } from '#/recruiters/connections/requests'
import { connectionForSelectedUserSelector } from '#/recruiters/connections/selectors'

type PageProps = ScreenProps<(typeof NAV_ROUTES)['PROFILE_PAGE']>

/** Another user's profile and the connection with them. */
export function ProfilePage(props: PageProps) {
  const user = useSelector(selectedUserSelector)
  const connection = useSelector(connectionForSelectedUserSelector)
  // Remounts the form for another user or a new connection, so that no value is saved for the wrong one.
  // Not for each change of the connection: a save changes it after the form's other values.
  return <Person key={[user?.id, connection?.sort, connection?.status].join()} {...props} />
}

ProfilePage.navigationOptions = ({ route }: PageProps) => ({
  title: titleOf(route),
  headerRight: () => <OverflowMenu />,
})

const titleOf = ({ params }: PageProps['route']) => params?.title || ' '

function Person(props: PageProps) {
  const store = useStore<RootState>()
  const [initialValues] = useState(() => ({
    awaitingTraining: false,
    ...depProfileFormInitialValues(store.getState()),
  }))
  return (
    <VNForm<RecruitFormValues>
      id={userActions.UPDATE_RECRUIT}
      initialValues={initialValues}
      render={(form) => <Content {...props} {...form} />}
    />
  )
}

const resetTrainingData = action(userActions.RESET_TRAINING_DATA, {})
const selectIsSaving = createIsLoadingSelector(userActions.UPDATE_RECRUIT)
const selectConnectionError = createErrorSelector(userConnectionActions.UPDATE_CONNECTION)

function Content({
  form,
  dirty,
  handleSubmit,
  ...page
}: PageProps & FormContentProps<RecruitFormValues>) {
  const dispatch = useDispatch()
  const { user, connection, state, isSelf, isRecruiter, isSeenByRecruiter, isOwnRecruit } =
    useViewedProfile()
  const userId = user?.id
  const isConnected = state === CONNECTION_TYPES.CONNECTED

  // A load during a save could bring back the values from before it.
  const isSaving = useSelector(selectIsSaving)
  const training = useLoad(
    useSelector(userStateSelector).trainingData,
    isOwnRecruit && !isSaving
      ? request(userActions.GET_USER_TRAINING_DATA, { userId, form })
      : null,
    { refresh: 'onOpen' },
  )
  useEffect(() => {
    if (!isOwnRecruit) dispatch(resetTrainingData)
  }, [isOwnRecruit, dispatch])
  useEffect(() => () => void dispatch(resetTrainingData), [dispatch])

  const { RECRUITER_TO_DEP, GENERAL } = userRelationshipTypes
  const { awaitingTraining } = useFormValues<RecruitFormValues>()
  const relationshipType = awaitingTraining ? RECRUITER_TO_DEP : GENERAL
  const isOtherConnection = connection?.relationshipType !== relationshipType
  // Saving the recruit succeeded and updating the connection failed: keeps the save button.
  const isHalfSaved = useSelector(selectConnectionError) !== undefined && isOtherConnection

  const save = handleSubmit(() => {
    keyboard.dismiss()
    dispatch(request(userActions.UPDATE_RECRUIT))
    if (!connection || !userId || !isOtherConnection) return
    dispatch(
      request(userConnectionActions.UPDATE_CONNECTION, {
        userId: connection.id,
        connectionId: userId,
        relationshipType,
        awaitingTraining,
      }),
    )
  })

  if (isRecruiter && isConnected) return <RecruiterLayout {...page} />

  const showsTraining = isConnected && isSeenByRecruiter && !isSelf
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={showsTraining ? Padding.bottom.l : styles.alone}>
        <Header />
        {showsTraining ? (
          <TrainingBlock>
            <TrainingFields isOwnRecruit={isOwnRecruit} load={training} />
          </TrainingBlock>
        ) : null}
      </ScrollView>
      <ConnectionButtons />
      {showsTraining && (dirty || isHalfSaved) ? (
        <SubmitButton accessibilityLabel="Save Changes Button" onPress={save}>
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
    // The screen is reused for the next user.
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
