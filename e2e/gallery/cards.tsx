import { useState } from 'react'
import { View } from 'react-native'
import { Text } from '#/components/base/Text'
import { CardImageBackground } from '#/components/cards/cardParts'
import { InfoCard } from '#/components/cards/InfoCard'
import { MediumCard } from '#/components/cards/MediumCard'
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

const jobs = ['Pilot', 'Medic', 'Cook', 'Engineer', 'Firefighter', 'Translator', 'Welder']

function Jobs() {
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

export const cards: Examples = {
  Tile: () => (
    <Column>
      <Tile title="Week 3" hasArrow={false} />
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
  InfoCard: () => (
    <Column>
      <InfoCard
        title="Overview"
        subTitle="Week 1"
        headerContent={<CardImageBackground source={picture} />}
      >
        <Text>You arrive, you are measured for your uniform, and you meet your flight.</Text>
      </InfoCard>
    </Column>
  ),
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
    </View>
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
