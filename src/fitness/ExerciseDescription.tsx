import { useState } from 'react'
import { Text } from '#/components/base/Text'

const SHORT = 300

/** A long text that can be cut short. */
export function ExerciseDescription({ children }: { children: string }) {
  const [isExpanded, setIsExpanded] = useState(false)
  return (
    <Text>
      {isExpanded ? `${children} ` : `${children.slice(0, SHORT)}... `}
      <Text
        tone="action"
        accessibilityRole="button"
        accessibilityLabel="Description"
        onPress={() => setIsExpanded(!isExpanded)}
      >
        {isExpanded ? 'View Less' : 'View More'}
      </Text>
    </Text>
  )
}
