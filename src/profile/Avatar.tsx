import { StyleSheet, View, type ViewProps } from 'react-native'
import { Text } from '#/components/base/Text'
import { GroupChat } from '#/design/icons/GroupChat'
import { MenuProfile } from '#/design/icons/MenuProfile'
import { IconSizes } from '#/design/tokens'
import type { User } from '#/profile/records'

export const avatarType = { SMALL: 'SMALL', MEDIUM: 'MEDIUM', LARGE: 'LARGE' } as const

const sizes = {
  SMALL: { diameter: IconSizes.l, scale: 's' },
  MEDIUM: { diameter: 48, scale: 'm' },
  LARGE: { diameter: 96, scale: 'xxl' },
} as const

type AvatarProps = ViewProps & {
  profile?: Pick<User, 'id' | 'firstName' | 'lastName'> | null
  /** A group chat, in place of a person. */
  group?: { id: string }
  type?: keyof typeof avatarType
}

/** The round sign of a person, or of a group. */
export function Avatar({ profile, group, type = 'SMALL', style, ...rest }: AvatarProps) {
  const { diameter, scale } = sizes[type]
  if (!profile && !group) return <MenuProfile testID="SvgMenu" size={diameter} {...rest} />

  const { firstName = '', lastName = '' } = profile ?? {}
  const key = profile ? `${firstName} ${lastName}` : group?.id
  return (
    <View
      testID={profile ? 'ProfileBackground' : 'GroupBackground'}
      {...rest}
      style={[
        styles.circle,
        { width: diameter, height: diameter, backgroundColor: generateColor(key) },
        style,
      ]}
    >
      {profile ? (
        <Text tone="utility" scale={scale}>
          {initial(firstName) + initial(lastName)}
        </Text>
      ) : (
        <GroupChat size={IconSizes.s} tone="utility" />
      )}
    </View>
  )
}

const initial = (name: string) => name.slice(0, 1).toUpperCase()

/** The same key has the same colour on every screen and device. */
export function generateColor(key = '') {
  let hash = 0
  for (let at = 0; at < key.length; at++) hash = (Math.imul(hash, 31) + key.charCodeAt(at)) | 0
  return hslToRgb((Math.abs(hash) / 0x7fffffff) * 100, 0.6, 0.6)
}

function hslToRgb(hue: number, saturation: number, lightness: number) {
  const reach = saturation * Math.min(lightness, 1 - lightness)
  const channel = (offset: number) => {
    const place = (offset + hue / 30) % 12
    const value = lightness - reach * Math.max(-1, Math.min(place - 3, 9 - place, 1))
    return Math.round(value * 255)
  }
  return `rgb(${channel(0)}, ${channel(8)}, ${channel(4)})`
}

const styles = StyleSheet.create({
  circle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 999,
  },
})
