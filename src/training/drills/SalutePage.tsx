/*
 * Shows the salute as running text with one animation, and a close-up on demand. It builds its
 * page itself instead of using DrillSteps, because there are no steps to fold out, but opens the
 * same DrillDemonstration as those pages. The button sets the state, and closing the demonstration
 * resets it.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { Margin, Padding } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { PageScroll } from '#/components/layout/PageScroll'
import { LightPalette } from '#/design/palettes'
import { DrillDemonstration } from '#/training/drills/DrillDemonstration'
import { AudioPlayer } from '#/training/kit/AudioPlayer'
import { DEPGifContainer, DEPGifImage, DEPPageContainer } from '#/training/kit/containers'
import { drillPictures, recordings } from '#/training/media'

export function SalutePage() {
  // A flag is enough here, as the page has a single demonstration; DrillSteps has to remember
  // which step was chosen. The demonstration is mounted only while this is true, and it sits
  // beside the page container, so it isn't part of the scrolled content.
  const [isShown, setIsShown] = useState(false)
  return (
    <>
      <DEPPageContainer>
        <PageScroll>
          <DEPGifContainer>
            <DEPGifImage source={drillPictures.salute} accessibilityLabel="Salute Image" />
          </DEPGifContainer>
          <View style={Padding.all.m}>
            <Text>
              The salute is a greeting between members of the armed forces. The junior member gives
              it first, and the senior member returns it. You also salute the flag, as a mark of
              respect for what it stands for.
            </Text>
            <Button style={Margin.vertical.m} onPress={() => setIsShown(true)}>
              Watch Demonstration
            </Button>
            <Text>
              It has two counts. First, raise your right hand smartly, fingers together and palm
              flat, until the tip of your middle finger touches the right front corner of your cap.
              Without a billed cap it touches the outer corner of your eyebrow, or of your glasses.
              Second, bring your arm back down the same way to the position of attention, without
              slapping your leg.
            </Text>
          </View>
        </PageScroll>
      </DEPPageContainer>
      {isShown && (
        <DrillDemonstration image={drillPictures.saluteCloseUp} onClose={() => setIsShown(false)} />
      )}
    </>
  )
}

// The light palette is given as a screen option, while DrillSteps wraps its content in a theme
// provider of its own.
SalutePage.navigationOptions = {
  title: 'Salute',
  headerRight: () => <AudioPlayer source={recordings.salute} />,
  palette: LightPalette,
}
