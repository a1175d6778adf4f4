import { StyleSheet, View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { inTab, navigationActions } from '#/core/navigation/requests'
import { NAV_ROUTES, TAB_ROUTES } from '#/core/navigation/routes'
import { request } from '#/core/requests/request'
import { useNow } from '#/core/useNow'
import { EditMessage } from '#/design/icons/EditMessage'
import { DarkPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { IconSizes, Spacing } from '#/design/tokens'
import { Avatar } from '#/profile/Avatar'
import { loggedInUserSelector } from '#/profile/selectors'

export function ProfileBar() {
  const dispatch = useDispatch()
  const user = useSelector(loggedInUserSelector)
  const profile = inTab(TAB_ROUTES.PROFILE_TAB, NAV_ROUTES.EDIT_PROFILE_PAGE)
  return (
    <ThemeProvider palette={DarkPalette}>
      <View style={styles.bar}>
        <Avatar profile={user} type="MEDIUM" />
        <View style={styles.texts}>
          <Text weight="subheading">{greetingByTimeOfDay(new Date(useNow()).getHours())}</Text>
          <Text scale="l" weight="heading" tone="contrast" style={styles.name}>
            {[user?.rank, user?.lastName].filter(Boolean).join(' ')}
          </Text>
        </View>
        <Touchable
          testID="edit-profile-bar"
          accessibilityLabel="Navigate Edit Profile"
          style={styles.edit}
          onPress={() => dispatch(request(navigationActions.NAVIGATE, profile))}
        >
          <EditMessage size={IconSizes.m} />
        </Touchable>
      </View>
    </ThemeProvider>
  )
}

function greetingByTimeOfDay(hour: number): string {
  if (hour < 12) return 'Good Morning'
  return hour < 18 ? 'Good Afternoon' : 'Good Evening'
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.m,
    padding: Spacing.m,
    backgroundColor: DarkPalette.background.level2,
  },
  texts: { flex: 1, gap: Spacing.xxs },
  name: { textTransform: 'uppercase' },
  edit: { paddingLeft: Spacing.xl, paddingVertical: Spacing.s },
})
