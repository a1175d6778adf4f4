/*
 * Draws a titled block whose content can be hidden and shown again. Section owns the flag, while
 * SectionHeading only displays it and reports presses back through onPressAction.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '#/components/base/Text'
import { LightPalette } from '#/design/palettes'
import { Accessibility, Spacing } from '#/design/tokens'

/** One part of the library, open at first. */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  // Hiding takes the children out of the tree instead of covering them, so state they hold is lost
  // and they mount afresh when shown.
  const [componentVisible, setComponentVisible] = useState(true)
  return (
    <View style={styles.section}>
      <SectionHeading
        title={title}
        componentVisible={componentVisible}
        onPressAction={() => setComponentVisible(!componentVisible)}
      />
      {componentVisible && children}
    </View>
  )
}

type SectionHeadingProps = { title: string; componentVisible: boolean; onPressAction: () => void }

function SectionHeading({ title, componentVisible, onPressAction }: SectionHeadingProps) {
  return (
    <View style={styles.heading}>
      <Text role="heading" weight="heading" scale="xl">{` ${title} `}</Text>
      <Text
        role="button"
        aria-expanded={componentVisible}
        scale="s"
        style={styles.toggle}
        onPress={onPressAction}
      >
        {componentVisible ? 'Hide' : 'Show'}
      </Text>
    </View>
  )
}

/**
 * The toggle's line height equals the smallest touch height, 40, which gives a single line of
 * small text a target that tall.
 */
const styles = StyleSheet.create({
  section: { backgroundColor: LightPalette.background.level0 },
  heading: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Spacing.s },
  toggle: {
    minWidth: Accessibility.minWidth,
    lineHeight: Accessibility.minHeight,
    paddingHorizontal: Spacing.s,
  },
})
