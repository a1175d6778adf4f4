import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { ROLES } from '#/core/auth/roles'
import { ReleaseNotes } from '#/core/releases/ReleaseNotes'
import { releaseVersionRecordsActions } from '#/core/releases/requests'
import { selectLatestReleaseVersionRecord } from '#/core/releases/slice'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { loggedInUserSelector } from '#/profile/selectors'

const { GET_LATEST_RELEASE_VERSION_RECORD } = releaseVersionRecordsActions

/** What the latest release of the app brought to this user. */
export function WhatsNewPage() {
  const dispatch = useDispatch()
  const record = useSelector(selectLatestReleaseVersionRecord)
  const roles = useSelector(loggedInUserSelector)?.roles
  const includeRecruiterFeatures = roles?.includes(ROLES.RECRUITER) ?? false
  useEffect(() => {
    dispatch(request(GET_LATEST_RELEASE_VERSION_RECORD, { includeRecruiterFeatures }))
  }, [dispatch, includeRecruiterFeatures])

  return (
    <ThemeProvider palette={LightPalette}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {Object.keys(record).length > 0 ? (
          <ReleaseNotes record={record} />
        ) : (
          <Text>No released versions configured</Text>
        )}
      </ScrollView>
    </ThemeProvider>
  )
}

WhatsNewPage.navigationOptions = { title: "What's New" }

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LightPalette.background.level0 },
  content: { padding: Spacing.m, gap: Spacing.l },
})
