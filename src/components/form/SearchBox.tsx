import { type ReactNode, useRef, useState } from 'react'
import { StyleSheet, type TextInputInstance, type TextInputProps } from 'react-native'
import { Button } from '#/components/base/Button'
import { Spinner } from '#/components/base/Spinner'
import { styled } from '#/components/base/styled'
import { FocusArea } from '#/components/form/FocusArea'
import { type FieldAdapterProps, useCombinedFieldProps } from '#/components/form/fields'
import { focusRing } from '#/components/form/parts'
import { SearchBoxWrapper } from '#/components/form/SearchBoxWrapper'
import { Remove } from '#/design/icons/Remove'
import { Search } from '#/design/icons/Search'
import type { BackgroundName, TextTone } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { Accessibility, FontFamilies, FontSizes, IconSizes, Spacing } from '#/design/tokens'
import { TextInput } from '#/platform/TextInput'

/** The text input of a search bar: as wide as the buttons beside it leave it. */
export const SearchBoxText = styled(
  TextInput,
  (
    palette,
    { tone = 'contrast', inputHeight = 200 }: { tone?: TextTone; inputHeight?: number },
  ) => ({
    flex: 1,
    // Browsers give fields a width of their own, which pushes the clear button out of a short bar.
    minWidth: 0,
    maxHeight: inputHeight,
    minHeight: Accessibility.minHeight,
    ...focusRing(palette),
    // The bar is round at its end.
    marginRight: 0,
    color: palette.text[tone],
    fontFamily: FontFamilies.openSansRegular,
    fontSize: FontSizes.m,
  }),
)

type SearchBoxProps = Omit<TextInputProps, 'onChange' | 'onSubmitEditing'> & {
  background?: BackgroundName
  /** Gets the text after every change, and the empty text when the bar is cleared. */
  onChange?: (text: string) => void
  /** The search button or the keyboard's own was pressed. */
  onSubmitEditing?: () => void
  /** The clear button was pressed. Called after `onChange('')`. */
  onClear?: () => void
  /** Shows that a search is running. */
  isSearching?: boolean
}

/** A search bar. Without a `value` it keeps its text itself. */
export function SearchBox({
  background,
  value,
  onChange,
  onSubmitEditing,
  onClear,
  isSearching = false,
  selectTextOnFocus = false,
  onBlur,
  ...rest
}: SearchBoxProps) {
  const input = useRef<TextInputInstance>(null)
  const [typed, setTyped] = useState('')
  const { text } = useTheme()
  const shown = value ?? typed
  // Android would also select what is typed into an empty field, once "Clear" appears and changes its layout.
  const [hadText, setHadText] = useState(shown !== '')
  if (hadText && !shown) setHadText(false)

  const change = (next: string) => {
    setTyped(next)
    onChange?.(next)
  }

  return (
    <FocusArea input={input} role="search">
      <SearchBoxWrapper background={background}>
        <SearchButton label="Search" onPress={onSubmitEditing}>
          {isSearching ? <Spinner size="small" /> : <Search size={IconSizes.m} />}
        </SearchButton>
        <SearchBoxText
          ref={input}
          accessibilityLabel="Search"
          autoCorrect={false}
          underlineColorAndroid="transparent"
          placeholderTextColor={text.subtle}
          {...rest}
          selectTextOnFocus={selectTextOnFocus && hadText}
          onBlur={(event) => {
            setHadText(shown !== '')
            onBlur?.(event)
          }}
          value={shown}
          onChangeText={change}
          onSubmitEditing={() => onSubmitEditing?.()}
        />
        {shown ? (
          <SearchButton
            label="Clear"
            onPress={() => {
              change('')
              onClear?.()
            }}
          >
            <Remove size={16} />
          </SearchButton>
        ) : null}
      </SearchBoxWrapper>
    </FocusArea>
  )
}

type SearchButtonProps = { label: string; onPress?: () => void; children: ReactNode }

function SearchButton({ label, onPress, children }: SearchButtonProps) {
  return (
    <Button
      appearance="rectangle"
      variant="ghost"
      accessibilityLabel={label}
      width={Spacing.xl}
      height={Spacing.xl}
      onPress={onPress}
      style={styles.button}
    >
      {children}
    </Button>
  )
}

const styles = StyleSheet.create({ button: { paddingVertical: 0 } })

type RenderSearchBoxProps = FieldAdapterProps & Omit<SearchBoxProps, 'value'>

/** The search bar of a form. A caller's `onChange` finds the text already in the form. */
export function RenderSearchBox({ input, meta: _, ...rest }: RenderSearchBoxProps) {
  return <SearchBox returnKeyType="search" {...useCombinedFieldProps(input, rest)} />
}
