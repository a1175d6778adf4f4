import type { ReactNode } from 'react'
import { PlainCheckbox } from '#/components/form/PlainCheckbox'
import {
  RecruiterExperienceContainer,
  RecruiterExperienceDataContainer,
  RecruiterExperienceSelectorContainer,
} from '#/profile/layout'

type SelectableEntryProps = {
  /** Accessibility label of the entry and its checkbox. */
  label: string
  /** Whether the checkbox is shown. */
  isSelecting: boolean
  isSelected: boolean
  onSelect: () => void
  children: ReactNode
}

/** The fields of a list entry with a checkbox to select it. */
export function SelectableEntry({
  label,
  isSelecting,
  isSelected,
  onSelect,
  children,
}: SelectableEntryProps) {
  return (
    <RecruiterExperienceContainer>
      {isSelecting ? (
        <RecruiterExperienceSelectorContainer>
          <PlainCheckbox accessibilityLabel={label} checked={isSelected} onPress={onSelect} />
        </RecruiterExperienceSelectorContainer>
      ) : null}
      <RecruiterExperienceDataContainer role="group" accessibilityLabel={label}>
        {children}
      </RecruiterExperienceDataContainer>
    </RecruiterExperienceContainer>
  )
}

/** Adds the item to the selection, or removes it. */
export const toggled = <T,>(selected: readonly T[], pressed: T): readonly T[] =>
  selected.includes(pressed) ? selected.filter((one) => one !== pressed) : [...selected, pressed]
