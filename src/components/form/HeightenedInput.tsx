import type { ReactNode, Ref } from 'react'
import { useRef } from 'react'
import {
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
} from 'react-native'
import { FocusArea } from '#/components/form/FocusArea'
import { SearchBoxText } from '#/components/form/SearchBox'
import { SearchBoxWrapper } from '#/components/form/SearchBoxWrapper'
import type { BackgroundName } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { FontSizes, LineHeights, Spacing } from '#/design/tokens'

type HeightenedInputProps = TextInputProps & {
  ref?: Ref<TextInputInstance>
  background?: BackgroundName
  leftContent?: ReactNode
  rightContent?: ReactNode
}

/** A text bar that grows with its lines. */
export function HeightenedInput({
  ref,
  background,
  leftContent,
  rightContent,
  style,
  ...rest
}: HeightenedInputProps) {
  const own = useRef<TextInputInstance>(null)
  const { text } = useTheme()
  return (
    <FocusArea input={own}>
      <SearchBoxWrapper background={background}>
        {leftContent}
        <SearchBoxText
          ref={(instance: TextInputInstance | null) => {
            own.current = instance
            if (typeof ref === 'function') ref(instance)
            else if (ref) ref.current = instance
          }}
          underlineColorAndroid="transparent"
          placeholderTextColor={text.subtle}
          {...rest}
          style={[styles.text, withoutRing, style]}
        />
        {rightContent}
      </SearchBoxWrapper>
    </FocusArea>
  )
}

/** The caret shows the focus: a browser's ring would cross the round bar. */
export const withoutRing = { outlineStyle: 'none' } as unknown as TextStyle

const styles = StyleSheet.create({
  text: { paddingVertical: Spacing.s, lineHeight: FontSizes.m * LineHeights.body },
})
