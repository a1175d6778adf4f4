import { View } from 'react-native'
import { part } from '#/components/base/part'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'

/** The pieces that profile pages are laid out with. */

const strip = { backgroundColor: LightPalette.background.level1 } as const

export const ProfileContainer = part(View, {
  flex: 1,
  backgroundColor: LightPalette.background.level0,
})

/** The band that holds the avatar and the name. */
export const ProfileHeaderContainer = part(View, {
  alignItems: 'center',
  backgroundColor: DarkPalette.background.level1,
})

export const ProfileHeaderText = part(Text, { textAlign: 'center', textTransform: 'uppercase' })

/** Around the avatar that can be changed. */
export const AvatarEditButton = part(Touchable, {
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
})

export const SectionHeading = part(View, strip)

export const SectionHeadingWithIconContainer = part(View, {
  ...strip,
  flexDirection: 'row',
  alignItems: 'center',
})

/** A title on the left and what can be done on the right. */
export const SectionHeaderWrapper = part(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 20,
})

export const SectionDivider = part(View, { ...strip, height: 5 })

/** The left one of two fields in a row. */
export const BorderRightContainer = part(View, ({ background }) => ({
  flex: 1,
  // Its field is as high as the row.
  flexDirection: 'row',
  borderRightWidth: 1,
  borderRightColor: background.accent,
}))

/** The same, twice as wide as its neighbour. */
export const GraduationDateContainer = part(BorderRightContainer, { flex: 2 })

/** Makes a field as high as its neighbour. */
export const VerticalStretchContainer = part(View, {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'stretch',
})

export const ContactEmailContainer = part(View, {
  flex: 4,
  flexDirection: 'row',
  alignItems: 'stretch',
})

export const ContactEmailRemoveContainer = part(View, ({ background }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'stretch',
  borderBottomWidth: 1,
  borderBottomColor: background.accent,
}))

export const RemoveContactEmailContainer = part(Text, ({ text }) => ({
  color: text.negative,
  textDecorationLine: 'underline',
  textDecorationColor: text.negative,
}))

/** One entry of a recruiter's history: what selects it, and its fields. */
export const RecruiterExperienceContainer = part(View, { flexDirection: 'row' })

export const RecruiterExperienceDataContainer = part(View, {
  flexDirection: 'column',
  flexShrink: 1,
  width: '100%',
})

export const RecruiterExperienceSelectorContainer = part(View, {
  justifyContent: 'center',
  borderRightWidth: 1,
  borderBottomWidth: 1,
  borderColor: LightPalette.background.level1,
})

/** A note above the fields of a section. */
export const ProfileInfoBox = part(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  margin: Spacing.m,
  padding: Spacing.m,
  borderWidth: 1,
  borderColor: background.level1,
  borderRadius: BorderRadius,
}))
