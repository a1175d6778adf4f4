import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { IconButton } from '#/components/base/IconButton'
import { ThickDivider } from '#/components/lists/Divider'
import { request } from '#/core/requests/request'
import { shareActions, shareContentTypes } from '#/core/sharing/requests'
import { Share } from '#/design/icons/Share'
import { LightPalette } from '#/design/palettes'
import { FontSizes, Spacing } from '#/design/tokens'
import { LeadsSection } from '#/home/dashboard/LeadsSection'
import { MemberSection } from '#/home/dashboard/MemberSection'
import { ProfileBar } from '#/home/dashboard/ProfileBar'

/** Where a recruiter's day begins. */
export function RecruiterDashboard() {
  const dispatch = useDispatch()
  const share = () =>
    dispatch(request(shareActions.SHARE_CONTENT, { shareContentType: shareContentTypes.APP }))
  return (
    <ScrollView
      accessibilityLabel="Recruiter Dashboard"
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <ProfileBar />
      <LeadsSection />
      <ThickDivider height={Spacing.s} />
      <MemberSection />
      <ThickDivider height={Spacing.s} />
      <View style={styles.share}>
        <IconButton variant="secondary" style={styles.button} onPress={share}>
          <Share size={FontSizes.l} color={LightPalette.buttonText.secondary} />
          Share the Vantor App
        </IconButton>
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: LightPalette.background.level0 },
  content: { minHeight: '100%' },
  share: { padding: Spacing.xl },
  button: { gap: Spacing.m },
})
