import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Button } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { ContentPanel } from '#/components/panels/ContentPanel'
import { ACTION } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { handleReferAFriend } from '#/core/links/referral'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { LightPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { ShareLinkButton } from '#/leads/links/ShareLinkButton'
import { useCreatePellmarkLead } from '#/leads/links/useCreatePellmarkLead'
import { AccountWarningCard } from '#/leads/refer/AccountWarningCard'
import { buildUrl } from '#/leads/refer/friendLink'
import { LearnMoreLink } from '#/leads/refer/LearnMoreLink'
import { isEligible } from '#/leads/refer/membership'
import { selectPellmarkLead } from '#/leads/selectors'
import { loggedInUserSelector } from '#/profile/selectors'
import { Divider } from '#/qrcodes/card/imageCardParts'
import { QRCodeCard } from '#/qrcodes/card/QRCodeCard'

/** Two ways to refer a friend: fill in the form for them, or hand them a link. */
export function ReferAFriendPage() {
  const user = useSelector(loggedInUserSelector)
  const pellmarkLead = useSelector(selectPellmarkLead)
  const url = buildUrl(user, pellmarkLead)
  useCreatePellmarkLead()

  return (
    <ContentPanel>
      <ScrollView contentContainerStyle={styles.content}>
        {isEligible(user) ? <ReferralDescriptionCard /> : <AccountWarningCard />}
        <FillAndSubmitReferralCard />
        <Divider />
        <QRCodeCard
          url={url}
          header="Share Your Referral Link"
          headerTextColor={LightPalette.text.default}
          description="Have your friend fill out their information."
          fixedQrSize={200}
        />
        <View style={styles.share}>
          <ShareLinkButton
            url={url}
            variant="secondary"
            analyticId={NAV_ROUTES.REFER_A_FRIEND_PAGE}
          />
        </View>
      </ScrollView>
    </ContentPanel>
  )
}

ReferAFriendPage.navigationOptions = {
  title: 'Refer A Friend [TOVAR]',
  palette: LightPalette,
}

const ReferralDescriptionCard = () => (
  <View style={styles.card}>
    <Text style={styles.centered}>
      Corwens and Sentrels currently serving can receive decorations or promotions through
      recruiting referrals.
    </Text>
    <LearnMoreLink tone="action" text="Learn More" />
  </View>
)

function FillAndSubmitReferralCard() {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" weight="heading" scale="l" style={styles.centered}>
        Fill & Submit Referral
      </Text>
      <Text weight="subheading" style={styles.centered}>
        Fill out the form for your friend and a representative will reach out to them.
      </Text>
      <Button
        accessibilityLabel="Fill & Submit Button"
        onPress={() =>
          handleReferAFriend(
            (event) => dispatch(request(analyticsActions.LOG_EVENT, event)),
            ACTION.FILL_AND_SUBMIT_PRESSED,
            undefined,
            user,
          )
        }
      >
        Fill & Submit
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.l },
  card: { alignItems: 'center', gap: Spacing.m, padding: Spacing.m },
  centered: { textAlign: 'center' },
  share: { paddingHorizontal: Spacing.m },
})
