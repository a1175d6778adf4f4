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
        {canConnect ? <ConnectButton marginBottom={0} analyticId={analyticId} /> : null}
        <ReferAFriendButton
          variant={canConnect ? 'secondary' : 'primary'}
          analyticId={analyticId}
        />
      </View>
    </ThemeProvider>
  )
}

type ConnectButtonProps = { height?: number; marginBottom?: number; analyticId?: string }

function ConnectButton({ height, marginBottom = Spacing.m, analyticId }: ConnectButtonProps) {
  const dispatch = useDispatch()
  return (
    <Button
      height={height}
      style={{ marginBottom }}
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

type ReferAFriendButtonProps = {
  height?: number
  bottomMargin?: number
  variant?: ButtonProps['variant']
  analyticId?: string
}

function ReferAFriendButton({
  height,
  bottomMargin,
  variant = 'secondary',
  analyticId,
}: ReferAFriendButtonProps) {
  const dispatch = useDispatch()
  return (
    <Button
      variant={variant}
      height={height}
      style={{ marginBottom: bottomMargin }}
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
