import type { Ref } from 'react'
import {
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native'
import { Text } from '#/components/base/Text'
import { Touchable, type TouchableProps } from '#/components/base/Touchable'
import { Badge } from '#/components/layout/Badge'
import { BackgroundGradient } from '#/components/layout/DetailHeading'
import { sideways } from '#/components/layout/sideways'
import { Spacing } from '#/design/tokens'

type ScrollNavProps = ScrollViewProps & { ref?: Ref<ScrollViewInstance> }

type ItemProps = Omit<TouchableProps, 'children'> & {
  children: string
  isActive?: boolean
  /** Shown when it is above 0. */
  badgeCount?: number
}

function Item({ children, isActive = false, badgeCount = 0, style, ...rest }: ItemProps) {
  return (
    <Touchable role="tab" aria-selected={isActive} {...rest} style={[styles.item, style]}>
      <Text
        tone="contrast"
        weight="heading"
        scale="l"
        style={[styles.label, !isActive && styles.faint]}
      >
        {children}
      </Text>
      {badgeCount > 0 && <Badge style={styles.badge}>{String(badgeCount)}</Badge>}
    </Touchable>
  )
}

/** Tabs in a row that scrolls sideways. */
export const ScrollNav = Object.assign(
  function ScrollNav({ children, contentContainerStyle, ...rest }: ScrollNavProps) {
    return (
      <View>
        <BackgroundGradient colors={['transparent', 'rgba(0,0,0,0.2)']} />
        <ScrollView
          role="tablist"
          {...sideways}
          bounces={false}
          {...rest}
          contentContainerStyle={[styles.row, contentContainerStyle]}
        >
          {children}
        </ScrollView>
      </View>
    )
  },
  { Item },
)

const styles = StyleSheet.create({
  row: { paddingRight: Spacing.m },
  item: { flexDirection: 'row', alignItems: 'center', padding: Spacing.m },
  label: { textTransform: 'uppercase' },
  faint: { opacity: 0.5 },
  badge: { marginLeft: Spacing.s },
})
