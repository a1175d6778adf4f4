/*
 * Draws the card that stands for a routine or an exercise in a list, and the icon that shows its
 * status. The two are independent: the page works out a status, renders the icon from it and hands
 * that to the card as a plain node.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { Check } from '#/design/icons/Check'
import type { IconProps } from '#/design/icons/icon'
import { Pause } from '#/design/icons/Pause'
import { Resume } from '#/design/icons/Resume'
import { LightPalette, type TextTone } from '#/design/palettes'
import { BorderRadius, IconSizes, Shadows, Spacing } from '#/design/tokens'
import type { Status } from '#/fitness/programs/routineStatus'

type FitnessInfoCardProps = {
  title: string
  subTitle?: string
  /**
   * Any node given here reserves the box of 40 by 40, even a status icon that renders nothing. To
   * have no box, leave the icon out.
   */
  icon?: ReactNode
  /** The tone of the title. */
  tone?: TextTone
  /** Without it the card has no shadow. */
  onPress?: () => void
}

/** A routine of a program, or an exercise of a routine. */
export function FitnessInfoCard({ title, subTitle, icon, tone, onPress }: FitnessInfoCardProps) {
  // The same body serves both kinds of card. With a handler it gets a shadow and is wrapped in a
  // Touchable; without one it stays a plain view that doesn't react to presses.
  const content = (
    <CardBody testID="FitnessInfoCard" style={onPress ? Shadows.fitnessCard : undefined}>
      <View style={styles.texts}>
        <Text scale="l" weight="heading" tone={tone}>
          {title}
        </Text>
        {subTitle ? (
          <Text scale="s" weight="subheading">
            {subTitle}
          </Text>
        ) : null}
      </View>
      {icon ? <View style={styles.icon}>{icon}</View> : null}
    </CardBody>
  )
  return onPress ? <Touchable onPress={onPress}>{content}</Touchable> : content
}

const CardBody = styled(View, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  margin: Spacing.m,
  marginBottom: 0,
  padding: Spacing.m,
  borderWidth: 1,
  borderRadius: BorderRadius,
  borderColor: 'rgb(235, 235, 235)',
  borderBottomColor: background.accent,
}))

/**
 * Taken from the light palette directly, so the check marks keep these colours under any theme.
 * The parameter of the same name in CardBody is a different value, which styled passes in.
 */
const { background } = LightPalette

/**
 * INCOMPLETE and COMPLETE share the check mark and differ in colour alone. A status without a
 * case, such as NONE, draws nothing.
 */
export function FitnessStatusIcon({ status }: { status: Status }) {
  const size: IconProps = { size: IconSizes.xl }
  if (status === 'START') return <Resume {...size} tone="action" />
  if (status === 'PAUSE') return <Pause {...size} tone="action" />
  if (status === 'INCOMPLETE') return <Check {...size} color={background.level2} />
  if (status === 'COMPLETE') return <Check {...size} color={background.positive} />
  return null
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  icon: { width: 40, height: 40, marginLeft: Spacing.m },
})
