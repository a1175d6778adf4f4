import { useId } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { styled } from '#/components/base/styled'
import { type FontScale, Text } from '#/components/base/Text'
import { Touchable } from '#/components/base/Touchable'
import { ErrorMessage } from '#/components/form/ErrorMessage'
import type { FieldAdapterProps } from '#/components/form/fields'
import { describedBy, Label, type LabelProps } from '#/components/form/Label'
import { withOpacity } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { FontSizes, Spacing } from '#/design/tokens'
import { keyboard } from '#/platform/keyboard'

const LETTER = 40

type ToggleWrapperProps = { disabled?: boolean }

const ToggleWrapper = styled(View, ({ background }, { disabled }: ToggleWrapperProps) => ({
  flexDirection: 'row',
  borderColor: background.accent,
  borderBottomWidth: 1,
  ...(disabled && { backgroundColor: background.accent, borderTopWidth: 1, marginTop: -1 }),
}))

const ToggleContent = styled(View, {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: Spacing.m,
  paddingHorizontal: Spacing.m,
})

const ToggleIndicators = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  width: 2 * LETTER,
  height: 60,
})

/** Shown behind the chosen letter. */
function SelectedCircle({ yes }: { yes: boolean }) {
  const { positive } = useTheme().text
  return (
    <Animated.View
      style={{
        ...styles.circle,
        borderColor: positive,
        backgroundColor: withOpacity(positive, 0.1),
        transform: [{ translateX: yes ? 0 : LETTER }],
        transitionProperty: 'transform',
        transitionDuration: 250,
      }}
    />
  )
}

type ValueProps = { selected: boolean; scale?: FontScale }

const Value = styled(Text, ({ text }, { selected, scale = 'l' }: ValueProps) => ({
  width: LETTER,
  textAlign: 'center',
  color: selected ? text.positive : text.default,
  fontSize: FontSizes[scale],
}))

type ToggleProps = LabelProps & {
  value: boolean
  onChange?: (value: boolean) => void
  accessibilityLabel?: string
}

/** A question that is answered with yes or no. */
export function Toggle({
  label = '',
  error,
  value,
  readOnly = false,
  onChange,
  tooltipText,
  tooltipPlacement,
  accessibilityLabel = label,
}: ToggleProps) {
  const labelId = useId()
  const press = () => {
    keyboard.dismiss()
    onChange?.(!value)
  }
  return (
    <View>
      <ToggleWrapper disabled={readOnly}>
        {/* The whole row takes presses; keyboards and screen readers find the letters. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={readOnly}
          onPress={press}
          style={styles.fill}
        >
          <ToggleContent>
            <View style={styles.fill}>
              <Label
                id={labelId}
                label={label}
                error={error}
                tooltipText={tooltipText}
                tooltipPlacement={tooltipPlacement}
              />
            </View>
            <Touchable
              activeOpacity={1}
              accessibilityRole="switch"
              accessibilityLabel={accessibilityLabel}
              aria-checked={value}
              {...describedBy(labelId, label, error)}
              disabled={readOnly}
              onPress={press}
            >
              <ToggleIndicators>
                <SelectedCircle yes={value} />
                {['Y', 'N'].map((letter) => (
                  <Value key={letter} weight="heading" selected={value === (letter === 'Y')}>
                    {letter}
                  </Value>
                ))}
              </ToggleIndicators>
            </Touchable>
          </ToggleContent>
        </Pressable>
      </ToggleWrapper>
      <View style={styles.error}>
        <ErrorMessage label={label} error={error} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  circle: {
    position: 'absolute',
    width: LETTER,
    height: LETTER,
    borderWidth: 1,
    borderRadius: LETTER / 2,
  },
  error: { paddingHorizontal: Spacing.m },
})

type ToggleRenderProps = FieldAdapterProps<boolean> & Partial<Omit<ToggleProps, 'error'>>

/** The yes/no field of a form. Nothing answered is "no". */
export function ToggleRender({ input, meta, ...rest }: ToggleRenderProps) {
  return (
    <Toggle
      value={input.value || false}
      onChange={input.onChange}
      error={meta.touched ? meta.error : undefined}
      {...rest}
    />
  )
}
