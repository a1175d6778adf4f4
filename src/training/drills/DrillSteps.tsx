/*
 * Draws any drill from its data: the main animation on top, then one collapsible item for each
 * step, the first one open. A button in each step stores that step in state, which brings up its
 * demonstration over the page. Closing the demonstration clears the state again.
 */
import { type ComponentRef, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { Button } from '#/components/base/Button'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { CollapsibleItem } from '#/components/lists/CollapsibleItem'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { DrillDemonstration } from '#/training/drills/DrillDemonstration'
import type { Drill, DrillStep } from '#/training/drills/records'
import { DEPGifContainer, DEPGifImage, DEPPageContainer } from '#/training/kit/containers'

type DrillStepsProps = {
  /**
   * Step labels serve as React keys, so they must differ within a drill. When numbered, a title is
   * built from the position: the step at index 0 with the label FOOT FORWARD reads "STEP 1: FOOT
   * FORWARD".
   */
  drill: Drill
  /** The movements count their steps; the positions don't. */
  isNumbered?: boolean
}

/** The animation of a drill, and its steps, each with an animation of its own. */
export function DrillSteps({ drill, isNumbered }: DrillStepsProps) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null)
  // Holds the step itself, whose image the demonstration needs; undefined means that none is open.
  const [shown, setShown] = useState<DrillStep>()
  return (
    <ThemeProvider palette={LightPalette}>
      <DEPPageContainer>
        <PageScroll ref={scroll}>
          <DEPGifContainer>
            <DEPGifImage source={drill.image} accessibilityLabel={drill.imageLabel} />
          </DEPGifContainer>
          {drill.steps.map((step, index) => (
            <CollapsibleItem
              key={step.label}
              title={isNumbered ? `STEP ${index + 1}: ${step.label}` : step.label}
              level={1}
              expanded={index === 0}
              scrollRef={scroll}
            >
              <Text scale={isNumbered ? 's' : 'm'}>{step.description}</Text>
              <Button style={Margin.top.m} onPress={() => setShown(step)}>
                Watch Demonstration
              </Button>
            </CollapsibleItem>
          ))}
        </PageScroll>
      </DEPPageContainer>
      {shown && <DrillDemonstration image={shown.image} onClose={() => setShown(undefined)} />}
    </ThemeProvider>
  )
}
