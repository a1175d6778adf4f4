/*
 * Shows the start of a text with a button inside the same paragraph that switches between the cut
 * and the whole.
 */
import { useState } from 'react'
import { InlineButton } from '#/components/base/InlineButton'
import { Text } from '#/components/base/Text'

/**
 * Counted in UTF-16 units, as slice does, so the cut may fall inside a word.
 */
const SHORT = 300

/** A long text that can be cut short. */
export function ExerciseDescription({ children }: { children: string }) {
  const [isExpanded, setIsExpanded] = useState(false)
  return (
    <Text>
      {isExpanded ? `${children} ` : `${children.slice(0, SHORT)}... `}
      <InlineButton
        tone="action"
        accessibilityLabel="Description"
        onPress={() => setIsExpanded(!isExpanded)}
      >
        {isExpanded ? 'View Less' : 'View More'}
      </InlineButton>
    </Text>
  )
}
