import { Image, type ImageProps } from 'expo-image'
import type { ReactNode } from 'react'
import { Dimensions, StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { SubmitButton } from '#/components/base/SubmitButton'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { RemoteImage } from '#/components/media/RemoteImage'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { Accessibility, BorderRadius, FontSizes, Shadows, Spacing } from '#/design/tokens'

const WINDOW = Dimensions.get('window')
/** The width that the heights of the pictures are measured on. */
const DESIGN_WIDTH = 375
/** At a tablet's full width, pictures would fill its screen when it is held sideways, now or later. */
const WIDTH = Math.min(WINDOW.width, WINDOW.height, 480)
const scaled = (height: number) => (height * WIDTH) / DESIGN_WIDTH

// Pages

/** The body of every reference, drill and study page. */
export const DEPPageContainer = styled(View, ({ background }) => ({
  flex: 1,
  backgroundColor: background.level0,
}))

/** The body of the pages of workout plans and question categories. */
export const FitnessPageContainer = styled(View, ({ background }) => ({
  flex: 1,
  backgroundColor: background.level1,
}))

/** The text block of a reference page. */
export const DEPContentContainer = styled(View, { padding: Spacing.m, paddingTop: Spacing.l })

const DEPLevel0Container = styled(View, ({ background }) => ({
  backgroundColor: background.level0,
}))
export const DEPLevel1Container = styled(View, ({ background }) => ({
  backgroundColor: background.level1,
}))

/** Room at the end of a fitness page. */
export const FitnessSpacer = styled(View, { height: 64 })

// Pictures

/** The picture that a page begins with; a title can lie on its lower edge, and a long one heightens it. */
export const DEPHeaderImage = styled(
  ({ style, children, ...picture }: ImageProps & { children?: ReactNode }) => (
    <View style={style}>
      <RemoteImage {...picture} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  ),
  {
    justifyContent: 'flex-end',
    width: '100%',
    minHeight: scaled(211),
    // Keeps the title legible without the picture.
    backgroundColor: DarkPalette.background.level2,
  },
)

/** `hasQuickLinks` keeps the title clear of the panel that rides on the picture. */
export const DEPHeaderImageTextContainer = styled(
  View,
  (_, { hasQuickLinks }: { hasQuickLinks?: boolean }) => ({
    padding: Spacing.s,
    paddingBottom: hasQuickLinks ? Spacing.l : 0,
  }),
)

/** The background of the drill animations, in both palettes. */
export const DRILL_GROUND = '#0B172B'

export const DEPGifContainer = styled(View, {
  alignItems: 'center',
  backgroundColor: DRILL_GROUND,
})

/** A drill animation, in its own proportions. */
export const DEPGifImage = styled(Image, { height: scaled(284), aspectRatio: 1 })

export const DEPInlineImage = styled(Image, { width: '100%', height: WINDOW.height / 4 })
export const DEPInlineImageContainer = styled(View, {
  marginTop: Spacing.m,
  marginHorizontal: Spacing.l,
})

/** Holds what a demonstration shows. */
export const DEPModalImageContainer = styled(View, {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  marginBottom: Spacing.xl,
})

// Texts

export const DEPTextSection = styled(Text, { marginTop: Spacing.m, fontSize: FontSizes.m })
export const DEPSmallTextSection = styled(Text, { marginTop: Spacing.s, fontSize: FontSizes.s })

export const DEPTextLink = styled(Text, ({ text }) => ({
  color: text.action,
  textDecorationLine: 'underline',
  textDecorationColor: text.action,
}))

/** Around the text of a collapsible item. */
export const DEPCollapsibleText = styled(View, { flex: 1 })

export const UpperCaseText = styled(Text, { textTransform: 'uppercase' })
/** The name of an exercise in a list of routines. */
export const ExerciseText = styled(Text, { marginLeft: Spacing.s })

// Cards

export const DEPCardContainer = styled(View, { ...Shadows.blockMid, borderRadius: BorderRadius })

export const DEPCardHeader = styled(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: Spacing.s,
  paddingHorizontal: Spacing.m,
  borderTopLeftRadius: BorderRadius,
  borderTopRightRadius: BorderRadius,
  backgroundColor: background.level1,
}))

/** Light also below a dark header. */
export const DEPCardContent = styled(View, {
  padding: Spacing.m,
  borderBottomLeftRadius: BorderRadius,
  borderBottomRightRadius: BorderRadius,
  backgroundColor: LightPalette.background.level0,
})

export const DEPProgressCardContainer = styled(View, ({ background }) => ({
  margin: Spacing.m,
  marginTop: 0,
  borderWidth: 1,
  borderColor: background.accent,
}))

export const DEPProgressWrapper = styled(View, { marginTop: Spacing.m, marginBottom: Spacing.s })

// Buttons and rows

export const DEPButton = styled(Button, { width: '90%', minHeight: Accessibility.minHeight })
/** Keeps the button clear of the account tab, which is higher than the bar below. */
export const DEPButtonWrapper = styled(View, { alignItems: 'center', marginBottom: Spacing.l })

/** The bar that ends a page of workouts. */
export const WorkoutButton = styled(SubmitButton, { minHeight: 64 })

/** A row of the list of flash-card categories. */
export const FlashcardCategoryContainer = styled(Touchable, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: Spacing.m,
})
export const QuizCategoryContainer = FlashcardCategoryContainer

export const LearnRoutinesContainer = styled(Touchable, {
  justifyContent: 'center',
  height: 60,
  paddingLeft: Spacing.m,
})

// Workouts

/** A week of the horizontal week picker. */
export const WeekSelector = styled(View, { padding: Spacing.m })
export const RoutineHeaderContainer = styled(View, { marginLeft: Spacing.m })
export const TimeRemainingContainer = styled(View, { marginHorizontal: Spacing.m })

export const ExerciseProgressContainer = styled(View, {
  flexDirection: 'row',
  marginVertical: Spacing.xs,
  marginHorizontal: Spacing.m,
})

export const ExerciseVideoSelectorContainer = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-around',
})
export const ExerciseVideoSelectorButton = styled(Touchable, {
  paddingVertical: Spacing.m,
  paddingHorizontal: Spacing.xl,
})

export const RepContainer = styled(View, ({ background }) => ({
  borderTopWidth: 1,
  borderBottomWidth: 1,
  borderColor: background.level1,
}))

export const WorkoutModalContainer = DEPLevel0Container

export const WorkoutModalHeaderContainer = styled(View, {
  alignItems: 'center',
  margin: Spacing.l,
})
export const WorkoutModalSubheader = styled(View, { marginTop: Spacing.s })

export const WorkoutModalButtonWrapper = styled(View, ({ background }) => ({
  alignItems: 'center',
  padding: Spacing.m,
  backgroundColor: background.level1,
}))
