import { useId, useRef, useState } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { part } from '#/components/base/part'
import { Text } from '#/components/base/Text'
import { FocusArea } from '#/components/form/FocusArea'
import { type FieldAdapterProps, textBinding } from '#/components/form/fields'
import { type InputBoxProps, useSettledWidth } from '#/components/form/InputBox'
import { InputBoxCharacterCount } from '#/components/form/InputBoxCharacterCount'
import { describedBy, Label } from '#/components/form/Label'
import { InputBoxText, InputWrapper, placeholderColor } from '#/components/form/parts'
import { useTheme } from '#/design/theme'
import { FontSizes, LineHeights, Spacing } from '#/design/tokens'

export type LabelledInputBoxProps = FieldAdapterProps &
  Omit<InputBoxProps, 'ref' | 'error'> & {
    /** Stands in front of what is typed. */
    innerLabel: string
  }

/** How far an input reaches beyond its text. */
const EDGE = Spacing.xs

/** A text input whose text has a fixed beginning. */
export function LabelledInputBox({
  label,
  innerLabel,
  input,
  meta,
  secure,
  readOnly,
  noUnderline,
  showCharacterCount,
  maxCharacterCount,
  tooltipText,
  tooltipPlacement,
  testID,
  ...rest
}: LabelledInputBoxProps) {
  const box = useRef<TextInputInstance>(null)
  const labelId = useId()
  const width = useSettledWidth()
  const [indent, setIndent] = useState(0)
  const palette = useTheme()
  // What was loaded and is no good keeps the form from being saved, so it has to say so.
  const error = meta.touched || !meta.dirty ? meta.error : undefined
  return (
    <FocusArea input={box}>
      <InputWrapper testID={testID} noUnderline={noUnderline}>
        <Label
          id={labelId}
          label={label}
          error={error}
          tooltipText={tooltipText}
          tooltipPlacement={tooltipPlacement}
        />
        <View>
          {innerLabel ? (
            <View
              pointerEvents="none"
              onLayout={({ nativeEvent }) => setIndent(nativeEvent.layout.width)}
              style={styles.innerLabel}
            >
              <InnerLabel>{innerLabel}</InnerLabel>
            </View>
          ) : null}
          <InputBoxText
            ref={box}
            editable={!readOnly}
            secureTextEntry={secure}
            underlineColorAndroid="transparent"
            placeholderTextColor={placeholderColor(palette)}
            accessibilityLabel={label}
            {...describedBy(labelId, label, error, rest.accessibilityLabel)}
            {...textBinding(input)}
            {...rest}
            style={[{ width }, innerLabel ? { paddingLeft: EDGE + indent } : undefined]}
          />
        </View>
        {showCharacterCount ? (
          <InputBoxCharacterCount value={input.value} maxCharacterCount={maxCharacterCount} />
        ) : null}
      </InputWrapper>
    </FocusArea>
  )
}

const InnerLabel = part(Text, (palette) => ({
  color: placeholderColor(palette),
  fontSize: FontSizes.m,
  lineHeight: FontSizes.m * LineHeights.body,
}))

const styles = StyleSheet.create({
  innerLabel: { position: 'absolute', top: 0, bottom: 0, left: 0, justifyContent: 'center' },
})
