/*
 * Draws a large avatar with the name below it for the person of the surrounding profile page. It
 * takes no props and has to be inside a ViewedProfile provider, since useViewedProfile throws
 * without one.
 */
import { StyleSheet } from 'react-native'
import { DarkPalette } from '#/design/palettes'
import { Spacing } from '#/design/tokens'
import { Avatar, avatarType } from '#/profile/Avatar'
import { ProfileHeaderContainer, ProfileHeaderText } from '#/profile/layout'
import { useViewedProfile } from '#/profile/view/useViewedProfile'

/** Who this is. */
export function ProfileHeader() {
  const { user, name } = useViewedProfile()
  return (
    <ProfileHeaderContainer style={styles.header}>
      <Avatar
        type={avatarType.LARGE}
        profile={user}
        accessibilityRole="image"
        accessibilityLabel="Avatar Picture"
      />
      <ProfileHeaderText accessibilityLabel="User Name" scale="l" style={styles.name}>
        {name}
      </ProfileHeaderText>
    </ProfileHeaderContainer>
  )
}

/**
 * The name's colour is read straight from DarkPalette, so a ThemeProvider around the header does
 * not change this style.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: Spacing.m, paddingBottom: Spacing.m },
  name: { marginTop: Spacing.s, color: DarkPalette.text.contrast },
})
