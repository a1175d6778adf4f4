import { StyleSheet, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { styled } from '#/components/base/styled'
import { Text } from '#/components/base/Text'
import { PullUp } from '#/design/drawings/PullUp'
import { PushUp } from '#/design/drawings/PushUp'
import { Run } from '#/design/drawings/Run'
import { SitUp } from '#/design/drawings/SitUp'
import { SurfaceSwim } from '#/design/drawings/SurfaceSwim'
import { TestFailed } from '#/design/drawings/TestFailed'
import { TestPassed } from '#/design/drawings/TestPassed'
import { UnderwaterSwim } from '#/design/drawings/UnderwaterSwim'
import type { IconComponent } from '#/design/icons/icon'
import { IconSizes, Spacing } from '#/design/tokens'
import type { IftRequirement } from '#/fitness/ift/records'
import { columnsOf, hasPassed } from '#/fitness/ift/results'

const exerciseIcons = new Map<string, IconComponent>([
  ['PULL_UPS', PullUp],
  ['SIT_UPS', SitUp],
  ['PUSH_UPS', PushUp],
  ['RUN', Run],
  ['UNDERWATER_SWIM', UnderwaterSwim],
  ['SURFACE_SWIM', SurfaceSwim],
])

/** A step of the test: what it takes and, once it is done, what the user reached. */
export function IftComponent({ requirement }: { requirement: IftRequirement }) {
  const { title, order, type } = requirement
  const Icon = exerciseIcons.get(type)
  const passed = hasPassed(requirement)
  return (
    <Row role="group" accessibilityLabel={`${title}, order number ${order}`}>
      <View style={styles.icon}>
        {Icon ? <Icon size={ICON} /> : null}
        {passed === undefined ? null : (
          <View style={styles.mark}>
            {passed ? (
              <TestPassed size={IconSizes.xl} accessibilityLabel="Passed" />
            ) : (
              <TestFailed size={IconSizes.xl} accessibilityLabel="Failed" />
            )}
          </View>
        )}
      </View>
      <View style={styles.content}>
        <Text weight="heading">{title}</Text>
        <View style={styles.columns}>
          {columnsOf(requirement).map(([name, value]) => (
            <IftColumn key={name} title={name} value={value} />
          ))}
        </View>
      </View>
    </Row>
  )
}

const IftColumn = ({ title, value }: { title: string; value: string | number }) => (
  <View>
    <Heading type="secondary" scale="s">
      {title}
    </Heading>
    <Text>{value}</Text>
  </View>
)

const ICON = 50

const Row = styled(View, (palette) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: Spacing.xl,
  width: '100%',
  padding: Spacing.m,
  borderBottomWidth: 1,
  borderBottomColor: palette.background.accent,
}))

const styles = StyleSheet.create({
  icon: { width: ICON, height: ICON },
  mark: { position: 'absolute', top: Spacing.l, left: Spacing.xl },
  content: { flex: 1, gap: Spacing.xs },
  columns: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.xl, rowGap: Spacing.s },
})
