/*
 * Supplies the gallery's examples of page headers, badges, a scrolling row of tabs and a header
 * that collapses above lists. Small fixed lists feed them: the weeks serve both the row and the
 * cards of the landing page, and the people fill two tabs with lists of different length. The
 * profile nests deepest: it hands MemberTabs to the collapsible header, the tabs mount Members,
 * and each list takes its navigation props from a hook. Examples that scroll inside themselves are
 * given the height of the window.
 */
import { BaseNavigationContainer } from '@react-navigation/core'
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Text } from '#/components/base/Text'
import { InfoCard } from '#/components/cards/InfoCard'
import { SearchBox } from '#/components/form/SearchBox'
import { Badge } from '#/components/layout/Badge'
import { CollapsibleTabHeader } from '#/components/layout/CollapsibleTabHeader'
import { DetailContent } from '#/components/layout/DetailContent'
import { DetailHeading } from '#/components/layout/DetailHeading'
import {
  FlightHeader,
  FlightHeaderTitle,
  LandingPageStyle,
  RecruiterTextContainer,
} from '#/components/layout/landingPageParts'
import { useNavigationProps } from '#/components/layout/NavigationProps'
import { ScrollNav } from '#/components/layout/ScrollNav'
import { TrackedScrollView } from '#/components/layout/TrackedScrollView'
import { ListItem } from '#/components/lists/ListItem'
import { PrimaryFlatList } from '#/components/lists/PrimaryFlatList'
import { createTopTabs } from '#/components/navigation/createTopTabs'
import { lightTopTabBarOptions } from '#/components/navigation/TopTabBar'
import { Shield } from '#/design/icons/Shield'
import { DarkPalette, PALETTE_IDS } from '#/design/palettes'
import { ThemeProvider, useTheme } from '#/design/theme'
import { Spacing } from '#/design/tokens'
import type { Examples } from './examples.ts'
import { Column, Row } from './layout.tsx'

/** Its title can be read on a picture that is as light or as dark as the palette. */
function CareerGuide() {
  // Only the light palette gets the picture "gate"; any other palette id falls to "evening". The
  // name becomes part of the path, as in /media/gate.jpg, so a file of that name must be served.
  const picture = useTheme().id === PALETTE_IDS.LIGHT ? 'gate' : 'evening'
  return (
    <DetailHeading source={`/media/${picture}.jpg`} containerHeight={160} centerContent>
      <Heading>Career Guide</Heading>
    </DetailHeading>
  )
}

/**
 * Each name is a React key, a visible label and the mark of the active item, so the names must be
 * distinct. Their order matters too, since the code below picks entries by index.
 */
const weeks = ['Arrival', 'Week 1', 'Week 2', 'Week 3', 'Week 4', 'Graduation']

/**
 * Keeps the active week by name and compares each item with it, so one item is active at a time.
 * The badge goes by position instead: index 2, which is "Week 2", counts 3, and all others get 0.
 * Inserting a week before it would move the badge.
 */
function Weeks() {
  // Starts on the second entry, "Week 1", so there is an inactive item on either side of the
  // active one.
  const [shown, setShown] = useState(weeks[1])
  return (
    <ScrollNav>
      {weeks.map((week, at) => (
        <ScrollNav.Item
          key={week}
          isActive={week === shown}
          badgeCount={at === 2 ? 3 : 0}
          onPress={() => setShown(week)}
        >
          {week}
        </ScrollNav.Item>
      ))}
    </ScrollNav>
  )
}

/**
 * Only the heading is wrapped in the dark palette, as its texts and shield lie on a picture; the
 * cards below it keep the palette of the page. The title passed to the scroll view repeats the
 * heading of the flight.
 */
function LandingPage() {
  // The outer view is bound to the window's height so that the content scrolls within it. Without
  // a bound it would grow to fit all the cards, and the scroll view would have nothing to scroll.
  const { height } = useWindowDimensions()
  return (
    <View style={{ height }}>
      <TrackedScrollView title="Flight 412" contentContainerStyle={LandingPageStyle}>
        <ThemeProvider palette={DarkPalette}>
          <DetailHeading source="/media/track.jpg">
            <FlightHeader>
              <Shield size={48} tone="contrast" />
              <FlightHeaderTitle>
                <Heading type="secondary">Second Training Squadron</Heading>
                <Heading>Flight 412</Heading>
              </FlightHeaderTitle>
            </FlightHeader>
            <RecruiterTextContainer>
              <Text>Your recruiter is Ann Lee</Text>
            </RecruiterTextContainer>
          </DetailHeading>
        </ThemeProvider>
        <DetailContent>
          {weeks.map((week) => (
            <View key={week} style={styles.card}>
              <InfoCard title={week}>
                <Text>What happens now is told here, in a few words that fill some lines.</Text>
              </InfoCard>
            </View>
          ))}
        </DetailContent>
      </TrackedScrollView>
    </View>
  )
}

/**
 * The names run from "Member 1" to "Member 500", since the index counts from zero.
 */
const people = Array.from({ length: 500 }, (_, at) => `Member ${at + 1}`)

/**
 * As a tab screen it is rendered without a count and so shows all 500 people. The navigation props
 * are spread first, so data and renderItem given here win over any of the same name. The hook runs
 * on each render without a condition, as hooks must.
 */
function Members({ count = people.length }: { count?: number }) {
  return (
    <PrimaryFlatList
      {...useNavigationProps()}
      data={people.slice(0, count)}
      renderItem={({ item }) => <ListItem primary={{ title: item }} onPress={() => undefined} />}
    />
  )
}

/**
 * The navigator is made once for the module; made during a render, it would be a new component
 * type each time and its tabs would lose their state.
 */
const Tabs = createTopTabs()
/**
 * Fixes the count at nine, giving a short list beside the long one. It is defined out here because
 * an inline component in Tabs.Screen would be a new type on each render and remount the list.
 */
const Few = () => <Members count={9} />

/**
 * Brings its own navigation container, which the navigator needs above it. Members and Few are
 * passed as component types, so the navigator mounts them and the lists can reach its context.
 */
function MemberTabs() {
  return (
    <BaseNavigationContainer>
      <Tabs.Navigator screenOptions={lightTopTabBarOptions}>
        <Tabs.Screen name="All" component={Members} />
        <Tabs.Screen name="Mine" component={Few} />
      </Tabs.Navigator>
    </BaseNavigationContainer>
  )
}

/**
 * The header reports when it closes and opens, and the page answers by showing or clearing the
 * name in the bar above it, so the name stays readable when the large heading is gone.
 */
function Profile() {
  const { height } = useWindowDimensions()
  // Empty while the header is open. The bar has a fixed height of 40, so the content beneath does
  // not shift when the title appears.
  const [title, setTitle] = useState('')
  return (
    <View testID="page" style={{ height }}>
      <View style={styles.title}>
        <Text>{title}</Text>
      </View>
      <CollapsibleTabHeader
        NavigationView={MemberTabs}
        onHeaderClose={() => setTitle('Ann Lee')}
        onHeaderOpen={() => setTitle('')}
      >
        <Column style={styles.profile}>
          <Heading>Ann Lee</Heading>
          <Text>Leaves for basic training in ten weeks</Text>
          <SearchBox placeholder="Search" />
        </Column>
      </CollapsibleTabHeader>
    </View>
  )
}

/**
 * The components with state or hooks are listed by reference and not called, so each gets an
 * instance of its own when it is rendered.
 */
export const headers: Examples = {
  // The background is taken straight from DarkPalette, because no ThemeProvider surrounds this row
  // to supply it. The first badge passes no variant and shows the default.
  Badge: () => (
    <Row style={{ padding: Spacing.m, backgroundColor: DarkPalette.background.level0 }}>
      <Badge>120</Badge>
      {(['secondary', 'tertiary', 'ghost'] as const).map((variant) => (
        <Badge key={variant} variant={variant}>
          {variant}
        </Badge>
      ))}
    </Row>
  ),
  // The view sets the dark background itself, as it stands outside the provider; the palette
  // within reaches only Weeks.
  ScrollNav: () => (
    <View style={{ backgroundColor: DarkPalette.background.level0 }}>
      <ThemeProvider palette={DarkPalette}>
        <Weeks />
      </ThemeProvider>
    </View>
  ),
  'DetailHeading, centred': CareerGuide,
  'A landing page': LandingPage,
  CollapsibleTabHeader: Profile,
}

/**
 * Defined after the components that use it, which works because they read it only when they
 * render, and by then the module has been evaluated in full.
 */
const styles = StyleSheet.create({
  card: { marginBottom: Spacing.s },
  title: { height: 40, alignItems: 'center', justifyContent: 'center' },
  profile: { alignItems: 'center' },
})
