import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import { Accessibility, IconSizes, Spacing } from '#/design/tokens'
import { SectionHeaderWrapper, SectionHeading } from '#/profile/layout'

type SectionHeadingMenuProps = {
  title: string
  /** Opens the section's actions. Without it only "undo" is offered. */
  showOverflow: boolean
  callback: () => void
  cancelChangesCallback?: () => void
  /** Shown after the title. */
  children?: ReactNode
}

/** Heading of an editable list, with its menu. */
export function SectionHeadingMenu({
  title,
  showOverflow,
  callback,
  cancelChangesCallback,
  children,
}: SectionHeadingMenuProps) {
  return (
    <SectionHeading style={styles.strip}>
      <SectionHeaderWrapper>
        <View style={styles.title}>
          <Heading scale="m">{title}</Heading>
          {children}
        </View>
        {showOverflow ? (
          <Button
            variant="ghost"
            appearance="rectangle"
            width={30}
            height={60}
            accessibilityLabel="Show Actions"
            onPress={callback}
          >
            <HorizontalEllipses size={IconSizes.m} />
          </Button>
        ) : (
          <Touchable onPress={cancelChangesCallback} style={styles.cancel}>
            <Text tone="action" allowFontScaling={false}>
              Cancel
            </Text>
          </Touchable>
        )}
      </SectionHeaderWrapper>
    </SectionHeading>
  )
}

const styles = StyleSheet.create({
  strip: { padding: Spacing.m },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    // The strip is lower than the title's line: phones would cut it off and draw it too low.
    marginVertical: -Spacing.s,
  },
  cancel: { justifyContent: 'center', minHeight: Accessibility.minHeight },
})
