import { View } from 'react-native'
import type { OptionPickerProps } from '#/platform/OptionPicker'

/** The browser's own list of options, whose control lies clear over the face. */
export function OptionPicker<Value>({
  accessibilityLabel,
  description,
  options,
  value,
  placeholder = 'Select an option',
  disabled = false,
  onChange,
  children,
}: OptionPickerProps<Value>) {
  const chosen = options.findIndex((option) => option.value === value)
  return (
    <View>
      <div inert>{children}</div>
      <select
        aria-label={accessibilityLabel}
        aria-invalid={description?.['aria-invalid']}
        aria-describedby={description?.['aria-describedby']}
        disabled={disabled}
        value={options[chosen]?.label ?? ''}
        onChange={({ target }) => onChange(options[target.selectedIndex - 1]?.value ?? null)}
        style={clear}
      >
        <option value="" style={shown}>
          {placeholder}
        </option>
        {options.map(({ label }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two options may read the same
          <option key={index} style={shown}>
            {label}
          </option>
        ))}
      </select>
    </View>
  )
}

const clear = {
  position: 'absolute',
  // The focus ring needs room on both sides of the text.
  inset: '0 -4px',
  width: 'calc(100% + 8px)',
  height: '100%',
  borderRadius: 4,
  outlineOffset: -2,
  border: 0,
  appearance: 'none',
  background: 'none',
  color: 'transparent',
  cursor: 'pointer',
  fontSize: 16,
} as const

const shown = { color: 'black' }
