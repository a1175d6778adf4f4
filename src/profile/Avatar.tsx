import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { hasAnyRole, ROLES } from '#/core/auth/roles'
import { useQuery } from '#/core/queries/queries'
import { firstCharacter } from '#/core/utils/format'
import { idle } from '#/core/utils/whenIdle'
import { GroupChat } from '#/design/icons/GroupChat'
import { MenuProfile } from '#/design/icons/MenuProfile'
import { DarkPalette } from '#/design/palettes'
import { FontSizes, IconSizes, Spacing } from '#/design/tokens'
import { downloadUserAvatar } from '#/profile/downloadUserAvatar'
import { generateColor } from '#/profile/generateColor'
import type { User } from '#/profile/records'

const sizes = {
  SMALL: { diameter: IconSizes.l, scale: 's' },
  MEDIUM: { diameter: 48, scale: 'm' },
  LARGE: { diameter: 96, scale: 'xxl' },
} as const

type PersonShown = Partial<Pick<User, 'id' | 'firstName' | 'lastName' | 'avatar' | 'roles'>>

type AvatarProps = ViewProps & {
  profile?: PersonShown | null
  /** A group chat instead of a person. */
  group?: { id: string } | null
  type?: keyof typeof sizes
  /** Adds the caption "Edit". */
  editable?: boolean
}

/** Round avatar of a user or a group: photo, initials or an icon. */
export function Avatar({ profile, group, type = 'SMALL', editable, ...rest }: AvatarProps) {
  const { diameter, scale } = sizes[type] ?? sizes.LARGE
  if (profile) {
    // Records from other sources may lack a name.
    const names = [profile.firstName ?? '', profile.lastName ?? '']
    const initials = names.map(firstCharacter).join('').toUpperCase()
    const caption = editable ? <EditText /> : null
    const sign = initials ? (
      <ProfileBackground
        testID="ProfileBackground"
        {...rest}
        diameter={diameter}
        color={generateColor(names.join(' '))}
      >
        <Text tone="utility" scale={scale} allowFontScaling={false}>
          {initials}
        </Text>
        {caption}
      </ProfileBackground>
    ) : (
      <MenuProfile testID="SvgMenu" size={diameter} {...rest} />
    )
    if (!hasPhoto(profile)) return sign
    return (
      <Photo {...rest} person={profile} diameter={diameter} otherwise={sign}>
        {caption}
      </Photo>
    )
  }
  if (!group) return <MenuProfile testID="SvgMenu" size={diameter} {...rest} />
  return (
    <ProfileBackground
      testID="GroupBackground"
      {...rest}
      diameter={diameter}
      color={generateColor(group.id)}
    >
      <GroupChat size={IconSizes.s} tone="utility" />
    </ProfileBackground>
  )
}

type Photographed = Required<Pick<User, 'id'>> & { avatar: string }

/** Only photos of recruiters are public. */
const hasPhoto = (person: PersonShown): person is Photographed =>
  Boolean(person.id && person.avatar && hasAnyRole(person.roles, ROLES.RECRUITER))

type PhotoProps = ViewProps & {
  person: Photographed
  diameter: number
  /** Shown until the photo is loaded. */
  otherwise: ReactNode
}

function Photo({ person: { id, avatar }, diameter, otherwise, children, ...rest }: PhotoProps) {
  const { data: photo } = useQuery({
    queryKey: ['avatar', id, avatar],
    async queryFn() {
      await idle()
      return (await downloadUserAvatar(id, avatar)) ?? null
    },
    // A path never changes its photo, but a missing one may appear after its virus scan.
    staleTime: ({ state }) => (state.data ? Number.POSITIVE_INFINITY : 0),
    // Each return to the app would ask for all that are missing.
    refetchOnWindowFocus: false,
  })
  if (!photo) return otherwise
  return (
    <ImageAvatarContainer {...rest} diameter={diameter}>
      <Image testID="imageAvatar" accessibilityLabel="" source={photo} style={styles.photo} />
      {children}
    </ImageAvatarContainer>
  )
}

type Circle = { diameter: number }

const circle = ({ diameter }: Circle) =>
  ({ width: diameter, height: diameter, borderRadius: diameter / 2, overflow: 'hidden' }) as const

const ProfileBackground = styled(View, (_, props: Circle & { color: string }) => ({
  ...circle(props),
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: props.color,
}))

const ImageAvatarContainer = styled(View, (_, props: Circle) => circle(props))

function EditText() {
  return (
    <Text scale="s" tone="utility" allowFontScaling={false} style={styles.edit}>
      edit
    </Text>
  )
}

const styles = StyleSheet.create({
  photo: { width: '100%', height: '100%' },
  edit: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingBottom: Spacing.xs,
    textAlign: 'center',
    textTransform: 'uppercase',
    lineHeight: FontSizes.s * 1.5,
    backgroundColor: DarkPalette.background.level0,
  },
})
