import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button, type ButtonProps } from '#/components/base/Button'
import { Text } from '#/components/base/Text'
import { ACTION, CATEGORY } from '#/core/analytics/records'
import { analyticsActions } from '#/core/analytics/requests'
import { ROLES } from '#/core/auth/roles'
import { applyNowAndNavigate } from '#/core/links/referral'
import { navigate } from '#/core/navigation/requests'
import { NAV_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { DarkPalette, type Palette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import { isServiceAddress } from '#/leads/refer/membership'
import type { User } from '#/profile/records'

type ReferralButtonGroupProps = {
  loggedInUser?: User | null
  title?: string
  theme?: Palette
  horizontalPadding?: number
  verticalPadding?: number
  /** The screen that holds the group, for analytics. */
  analyticId?: string
}

/** The ways to the service: for oneself and for a friend. Recruiters have their own. */
export function ReferralButtonGroup({
  loggedInUser,
  title,
  theme = DarkPalette,
  horizontalPadding = 0,
  verticalPadding = 0,
  analyticId,
}: ReferralButtonGroupProps) {
  const { roles = [], email } = loggedInUser ?? {}
  if (roles.includes(ROLES.RECRUITER)) return null
  const isOutside = roles.every((role) => role === ROLES.GENERAL)
  const canConnect = isOutside && !isServiceAddress(email)
  return (
    <ThemeProvider palette={theme}>
      <View
        testID="referralButtonGroup"
        style={[
          styles.group,
          {
            backgroundColor: theme.background.level0,
            paddingHorizontal: horizontalPadding,
            paddingVertical: verticalPadding,
          },
        ]}
      >
        {title ? (
          <Text weight="heading" scale="l" style={styles.title}>
            {title}
          </Text>
        ) : null}
        {canConnect ? <ConnectButton analyticId={analyticId} /> : null}
        <ReferAFriendButton
          variant={canConnect ? 'secondary' : 'primary'}
          analyticId={analyticId}
        />
      </View>
    </ThemeProvider>
  )
}

type AnalyticsProps = { analyticId?: string }

function ConnectButton({ analyticId }: AnalyticsProps) {
  const dispatch = useDispatch()
  return (
    <Button
      accessibilityLabel="Connect to Learn More"
      onPress={() =>
        applyNowAndNavigate((event) => dispatch(request(analyticsActions.LOG_EVENT, event)), {
          category: CATEGORY.APPLY,
          action: ACTION.APPLY_NOW_CLICKED,
          analyticId,
        })
      }
    >
      Connect To Learn More
    </Button>
  )
}

function ReferAFriendButton({
  variant,
  analyticId,
}: AnalyticsProps & Pick<ButtonProps, 'variant'>) {
  const dispatch = useDispatch()
  return (
    <Button
      variant={variant}
      accessibilityLabel="Refer a Friend TOVAR"
      onPress={() => dispatch(navigate(NAV_ROUTES.REFER_A_FRIEND_PAGE, { analyticId }))}
    >
      Refer A Friend [TOVAR]
    </Button>
  )
}

const styles = StyleSheet.create({
  group: { alignItems: 'center', justifyContent: 'center', gap: Spacing.m },
  title: { textAlign: 'center', textTransform: 'uppercase' },
})
