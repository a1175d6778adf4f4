import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Spacing } from '#/design/tokens'
import { fullName } from '#/profile/fullName'
import { ProfileHeaderContainer, ProfileHeaderText } from '#/profile/layout'
import type { User } from '#/profile/records'

type ProfileHeaderProps = {
  user: User | null
  accessibilityLabel: string
  /** The avatar. */
  children: ReactNode
}

/** The avatar and the name at the top of a profile, the user's own or somebody else's. */
export function ProfileHeader({ user, accessibilityLabel, children }: ProfileHeaderProps) {
  return (
    <ProfileHeaderContainer style={styles.header}>
      {children}
      <ProfileHeaderText
        scale="l"
        weight="heading"
        tone="utility"
        accessibilityLabel={accessibilityLabel}
      >
        {fullName(user)}
      </ProfileHeaderText>
    </ProfileHeaderContainer>
  )
}

const styles = StyleSheet.create({ header: { padding: Spacing.m, gap: Spacing.m } })
