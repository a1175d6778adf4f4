/*
 * Supplies the gallery's examples of cards, tiles, panes and carousels. Most entries are fixed
 * markup, with pictures taken from the shared layout module. Jobs is the exception: it keeps the
 * chosen job in state, and a press on a card feeds back into how the cards of its carousel are
 * drawn. It stands in the map as a component and is not called there, because its hook needs a
 * component instance of its own.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Text } from '#/components/base/Text'
import { Card } from '#/components/cards/Card'
import { CardImageBackground } from '#/components/cards/cardParts'
import { InfoCard } from '#/components/cards/InfoCard'
import { MediumCard } from '#/components/cards/MediumCard'
import { Overspread } from '#/components/cards/Overspread'
import { Pane } from '#/components/cards/Pane'
import { SimpleCard } from '#/components/cards/SimpleCard'
import { Tile } from '#/components/cards/Tile'
import { MainTabCard, SectionDivider } from '#/components/layout/tabParts'
import { Carousel } from '#/components/media/Carousel'
import { Check } from '#/design/icons/Check'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { StarFilled } from '#/design/icons/StarFilled'
import { LightPalette } from '#/design/palettes'
import type { Examples } from './examples.ts'
import { Column, picture } from './layout.tsx'

/**
 * Each name is both the title of a card and its identity when one is chosen, so the names must
 * stay distinct; two equal names would be marked together.
 */
const jobs = ['Pilot', 'Medic', 'Cook', 'Engineer', 'Firefighter', 'Translator', 'Welder']

/**
 * Shows what the carousel tells its items as well as the cards: the position, the total and the
 * visible indices all end up as text. Indices count from zero, so itemIndex 0 with an itemCount of
 * 7 reads "1 of 7". The "In view" text depends on viewableIndices holding the item's own index.
 */
function Jobs() {
  // Undefined until the first press, so no card starts with a check or a tint. A press stores the
  // name and moves both marks to that card; pressing the chosen card again stores the same name,
  // so the choice can move but not be cleared.
  const [chosen, setChosen] = useState<string>()
  return (
    <Carousel
      accessibilityLabel="Jobs"
      data={jobs}
      itemWidth={165}
      renderItem={({ item, viewableIndices, itemIndex, itemCount }) => (
        <MediumCard
          image={picture}
          subhead="Full Time"
          title={item}
          details={`${itemIndex + 1} of ${itemCount}`}
          secondaryDetails={viewableIndices.includes(itemIndex) ? 'In view' : 'Out of view'}
          Icon={item === chosen ? Check : undefined}
          tintColor={item === chosen ? LightPalette.background.action : undefined}
          onPress={() => setChosen(item)}
        />
      )}
    />
  )
}

/**
 * Handlers that return undefined are there to give a widget an onPress without any effect on the
 * page; entries that leave it out show the same widget without a handler.
 */
export const cards: Examples = {
  // The first tile has neither a handler nor an arrow, the second has a handler. The decorators
  // are passed as an array, which is why the check in it needs a key.
  Tile: () => (
    <Column>
      <Tile title="Week 3" hasArrow={false} />
      <Tile title="Week 4" meta="A second line" onPress={() => undefined} />
      <Tile
        variant="highlight"
        title="Fitness test"
        meta="Due on Friday"
        icon={<StarFilled size={24} tone="action" />}
        decorators={[<GreenCheck key="done" size={24} />]}
        onPress={() => undefined}
      />
    </Column>
  ),
  // The second card follows the first directly in the column, so the effect of shrinkBottom can be
  // judged against a neighbour that lacks it.
  InfoCard: () => (
    <Column>
      <InfoCard
        title="Overview"
        subTitle="Week 1"
        headerContent={<CardImageBackground source={picture} />}
      >
        <Text>You arrive, you are measured for your uniform, and you meet your flight.</Text>
      </InfoCard>
      <InfoCard title="Without room below" shrinkBottom>
        <Text>The next card follows close behind.</Text>
      </InfoCard>
    </Column>
  ),
  // Covers a card with a picture and all its texts, one with a title alone, and one whose title is
  // too long for its space. The last also passes an element as descriptionComponent where the
  // first passes a description string.
  SimpleCard: () => (
    <View>
      <MainTabCard>
        <SimpleCard
          image={picture}
          title="Air traffic controller"
          subtitle="Enlisted"
          Icon={StarFilled}
          hasBackgroundGradient
          description="Careers"
          meta="Full Time"
        />
      </MainTabCard>
      <SectionDivider />
      <MainTabCard style={{ marginTop: 8 }}>
        <SimpleCard title="Without a picture" />
      </MainTabCard>
      <MainTabCard>
        <SimpleCard
          image={picture}
          title="A title that is much longer than two lines of a card can ever be, so that it ends early"
          descriptionComponent={<StarFilled size={24} tone="action" />}
          meta="A footer of its own"
        />
      </MainTabCard>
    </View>
  ),
  // The picture comes in by two routes: image takes the picture itself, imageSrc an object with a
  // uri. Both cards set a height for the image container through styles, 160 and 100.
  Card: () => (
    <Column>
      <Card
        image={picture}
        subhead="Video"
        title="The first day"
        isTitleCentered
        details="What to expect"
        secondaryDetails="4:12"
        styles={{ imageContainer: { height: 160, borderRadius: 8 } }}
        onPress={() => undefined}
      />
      <Card
        title="Chosen, without details"
        imageSrc={{ uri: picture }}
        Icon={Check}
        tintColor={LightPalette.background.action}
        styles={{ imageContainer: { height: 100, borderRadius: 8 } }}
      />
    </Column>
  ),
  'Pane and Overspread': () => (
    <Column>
      <Pane style={{ padding: 16 }} onPress={() => undefined}>
        <Text>A pane to press</Text>
      </Pane>
      <Pane style={{ height: 100, overflow: 'hidden' }}>
        <CardImageBackground source={picture} />
        <Overspread isGradient>
          <Check size={40} color="white" />
        </Overspread>
      </Pane>
    </Column>
  ),
  'Carousel of MediumCard': Jobs,
  'Carousel, whole pages': () => (
    <Carousel
      accessibilityLabel="Flash cards"
      data={['First', 'Second', 'Third']}
      index={1}
      renderItem={({ item }) => (
        <InfoCard title={item}>
          <Text>One page at a time.</Text>
        </InfoCard>
      )}
    />
  ),
}
