import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { BorderRadius, Spacing } from '#/design/tokens'

/** Layout components of the profile pages. */

const strip = { backgroundColor: LightPalette.background.level1 } as const

export const ProfileContainer = styled(View, {
  flex: 1,
  backgroundColor: LightPalette.background.level0,
})

/** Dark header behind the avatar and the name. */
export const ProfileHeaderContainer = styled(View, {
  alignItems: 'center',
  backgroundColor: DarkPalette.background.level1,
})

export const ProfileHeaderText = styled(Text, { textAlign: 'center', textTransform: 'uppercase' })

/** Button around an editable avatar. */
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

/** Title on the left, actions on the right. */
export const SectionHeaderWrapper = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 20,
})

export const SectionDivider = styled(View, { ...strip, height: 5 })

/** Left field of a two-column row. */
export const BorderRightContainer = styled(View, ({ background }) => ({
  flex: 1,
  // Stretches the field to the row's height.
  flexDirection: 'row',
  borderRightWidth: 1,
  borderRightColor: background.accent,
}))

/** The same at twice the width of the right field. */
export const GraduationDateContainer = styled(BorderRightContainer, { flex: 2 })

/** Stretches a field to the row's height. */
export const VerticalStretchContainer = styled(View, { flex: 1, flexDirection: 'row' })

export const ContactEmailContainer = styled(VerticalStretchContainer, { flex: 4 })

export const ContactEmailRemoveContainer = styled(VerticalStretchContainer, ({ background }) => ({
  borderBottomWidth: 1,
  borderBottomColor: background.accent,
}))

export const RemoveContactEmailContainer = styled(Text, ({ text }) => ({
  color: text.negative,
  textDecorationLine: 'underline',
  textDecorationColor: text.negative,
}))

/** An entry of a recruiter's history: checkbox and fields. */
export const RecruiterExperienceContainer = styled(View, { flexDirection: 'row' })

export const RecruiterExperienceDataContainer = styled(View, {
  flexShrink: 1,
  width: '100%',
})

export const RecruiterExperienceSelectorContainer = styled(View, {
  justifyContent: 'center',
  borderRightWidth: 1,
  borderBottomWidth: 1,
  borderColor: LightPalette.background.level1,
})

/** Information note above a section's fields. */
export const ProfileInfoBox = styled(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  margin: Spacing.m,
  padding: Spacing.m,
  borderWidth: 1,
  borderColor: background.level1,
  borderRadius: BorderRadius,
}))
