import type { ReactNode } from 'react'
import { PlainCheckbox } from '#/components/form/PlainCheckbox'
import {
  RecruiterExperienceContainer,
  RecruiterExperienceDataContainer,
  RecruiterExperienceSelectorContainer,
} from '#/profile/layout'

type SelectableEntryProps = {
  /** What a screen reader calls the entry. */
  label: string
  /** Entries can be selected now. */
  isSelecting: boolean
  isSelected: boolean
  onSelect: () => void
  children: ReactNode
}

/** The fields of one entry of a list, and the box that selects it. */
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

/** The selection once this one has been pressed. */
export const toggled = <T,>(selected: readonly T[], pressed: T): readonly T[] =>
  selected.includes(pressed) ? selected.filter((one) => one !== pressed) : [...selected, pressed]
