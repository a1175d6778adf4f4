import { type ReactNode, useState } from 'react'
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { Overlay } from '#/components/dialogs/Overlay'
import { DarkPalette, LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Accessibility, BorderRadius, FontFamilies, FontSizes, Spacing } from '#/design/tokens'
import type { Option } from '#/platform/OptionPicker'

type ModalSelectorProps<Value> = {
  /** What the control chooses, for screen readers. */
  accessibilityLabel: string
  /** Names the open list, and is shown above its options when `hasHeader` is set. */
  title: string
  hasHeader?: boolean
  options: readonly Option<Value>[]
  value: Value
  onChange: (value: Value) => void
  /** Shows the choice. */
  children: ReactNode
}

/** A value that is tapped to choose another one from a short list. */
export function ModalSelector<Value>({
  accessibilityLabel,
  title,
  hasHeader = true,
  options,
  value,
  onChange,
  children,
}: ModalSelectorProps<Value>) {
  const [isOpen, setIsOpen] = useState(false)
  const chosen = options.findIndex((option) => option.value === value)
  return (
    <>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text: options[chosen]?.label }}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
      >
        {children}
      </Touchable>
      {isOpen ? (
        <OptionList<Value>
          title={title}
          hasHeader={hasHeader}
          options={options}
          chosen={chosen}
          onCancel={() => setIsOpen(false)}
          onChoose={(picked) => {
            setIsOpen(false)
            onChange(picked)
          }}
        />
      ) : null}
    </>
  )
}

type OptionListProps<Value> = {
  title: string
  hasHeader: boolean
  options: readonly Option<Value>[]
  /** Its place among the options, or -1. */
  chosen: number
  onChoose: (value: Value) => void
  onCancel: () => void
}

function OptionList<Value>({
  title,
  hasHeader,
  options,
  chosen,
  onChoose,
  onCancel,
}: OptionListProps<Value>) {
  const { height } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  return (
    <Overlay label={title} onClose={onCancel}>
      <ThemeProvider palette={LightPalette}>
        <Animated.View entering={FadeIn} style={[styles.screen, { paddingBottom: bottom }]}>
          <View style={[styles.panel, { maxHeight: height / 2 }]}>
            {hasHeader ? (
              <Text tone="subtle" style={styles.header}>
                {title}
              </Text>
            ) : null}
            <FlatList
              data={options}
              keyExtractor={({ label }) => label}
              getItemLayout={(_, index) => ({ length: ROW, offset: ROW * index, index })}
              // The chosen option with some of those before it.
              initialScrollIndex={Math.max(0, chosen - 2)}
              renderItem={({ item, index }) => (
                <Touchable
                  accessibilityState={{ selected: index === chosen }}
                  onPress={() => onChoose(item.value)}
                  style={styles.option}
                >
                  <Text tone="action" weight={index === chosen ? 'bold' : 'regular'}>
                    {item.label}
                  </Text>
                </Touchable>
              )}
            />
          </View>
          <Touchable accessibilityLabel="Cancel" onPress={onCancel} style={styles.cancel}>
            <Text tone="utility" style={styles.cancelText}>
              CANCEL
            </Text>
          </Touchable>
        </Animated.View>
      </ThemeProvider>
    </Overlay>
  )
}

const ROW = Accessibility.minHeight + Spacing.s

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    gap: Spacing.s,
    padding: Spacing.l,
    backgroundColor: DarkPalette.background.overlay,
  },
  panel: {
    overflow: 'hidden',
    borderRadius: BorderRadius,
    backgroundColor: LightPalette.background.level0,
  },
  header: {
    padding: Spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: LightPalette.background.level2,
    textAlign: 'center',
  },
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    height: ROW,
    borderBottomWidth: 1,
    borderBottomColor: LightPalette.background.accent,
  },
  cancel: {
    alignItems: 'center',
    padding: Spacing.m,
    borderRadius: BorderRadius,
    backgroundColor: LightPalette.background.action,
  },
  cancelText: {
    fontFamily: FontFamilies.stratum2Bold,
    fontSize: FontSizes.m,
    letterSpacing: 2,
  },
})
