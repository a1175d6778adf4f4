import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'

/** The pieces that profile pages are laid out with. */

const strip = { backgroundColor: LightPalette.background.level1 } as const

export const ProfileContainer = styled(View, {
  flex: 1,
  backgroundColor: LightPalette.background.level0,
})

/** The band that holds the avatar and the name. */
export const ProfileHeaderContainer = styled(View, {
  alignItems: 'center',
  backgroundColor: DarkPalette.background.level1,
})

export const ProfileHeaderText = styled(Text, { textAlign: 'center', textTransform: 'uppercase' })

/** Around the avatar that can be changed. */
export const AvatarEditButton = styled(Touchable, {
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
})

export const SectionHeading = styled(View, strip)

export const SectionHeadingWithIconContainer = styled(View, {
  ...strip,
  flexDirection: 'row',
  alignItems: 'center',
})

/** A title on the left and what can be done on the right. */
export const SectionHeaderWrapper = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 20,
})

export const SectionDivider = styled(View, { ...strip, height: 5 })

/** The left one of two fields in a row. */
export const BorderRightContainer = styled(View, ({ background }) => ({
  flex: 1,
  // Its field is as high as the row.
  flexDirection: 'row',
  borderRightWidth: 1,
  borderRightColor: background.accent,
}))

/** The same, twice as wide as its neighbour. */
export const GraduationDateContainer = styled(BorderRightContainer, { flex: 2 })

/** Makes a field as high as its neighbour. */
export const VerticalStretchContainer = styled(View, {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'stretch',
})

export const ContactEmailContainer = styled(View, {
  flex: 4,
  flexDirection: 'row',
  alignItems: 'stretch',
})

export const ContactEmailRemoveContainer = styled(View, ({ background }) => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'stretch',
  borderBottomWidth: 1,
  borderBottomColor: background.accent,
}))

export const RemoveContactEmailContainer = styled(Text, ({ text }) => ({
  color: text.negative,
  textDecorationLine: 'underline',
  textDecorationColor: text.negative,
}))

/** One entry of a recruiter's history: what selects it, and its fields. */
export const RecruiterExperienceContainer = styled(View, { flexDirection: 'row' })

export const RecruiterExperienceDataContainer = styled(View, {
  flexDirection: 'column',
  flexShrink: 1,
  width: '100%',
})

export const RecruiterExperienceSelectorContainer = styled(View, {
  justifyContent: 'center',
  borderRightWidth: 1,
  borderBottomWidth: 1,
  borderColor: LightPalette.background.level1,
})

/** A note above the fields of a section. */
export const ProfileInfoBox = styled(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  margin: Spacing.m,
  padding: Spacing.m,
  borderWidth: 1,
  borderColor: background.level1,
  borderRadius: BorderRadius,
}))
