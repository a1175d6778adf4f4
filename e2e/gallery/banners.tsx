/*
 * Examples of the banners for the gallery, each a component without props that stacks variants in
 * a Column. The handlers do nothing: they are there to bring out the states that can be pressed or
 * dismissed.
 */
import { Banner } from '#/components/dialogs/Banner'
import { ControlMarkingBanner, ControlMarkings } from '#/components/dialogs/ControlMarkingBanner'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import type { Examples } from './examples.ts'
import { Column } from './layout.tsx'

/**
 * Long on purpose, to be used with maxLines at 1.
 */
const closed = 'The office is closed on Monday. Press to read the whole notice'

/**
 * The keys serve as labels and as values of only in the address. As whole names are compared,
 * only=Banner leaves out the example to press and to dismiss.
 */
export const banners: Examples = {
  // The first marking keeps its text size when the system's is enlarged; the second leaves that to
  // the default.
  ControlMarkingBanner: () => (
    <Column>
      <ControlMarkingBanner controlMarking={ControlMarkings.CUI} allowFontScaling={false} />
      <ControlMarkingBanner controlMarking={ControlMarkings.FOUO} />
    </Column>
  ),
  Banner: () => (
    <Column>
      <Banner headerText="A plain notice" />
      <Banner headerText="Two lines more" subText={['Second line', 'Third line']} />
      {/* White on the dark palette's yellow can't be read: warnings stand on light pages. */}
      <ThemeProvider palette={LightPalette}>
        <Banner
          headerText="Your billet code is missing"
          backgroundColor="warning"
          textColor="utility"
        />
      </ThemeProvider>
    </Column>
  ),
  'Banner, to press and to dismiss': () => (
    <Column>
      <Banner
        headerText={closed}
        backgroundColor="level1"
        isClickable
        maxLines={1}
        alertTitle="Notice"
        bannerLink="https://example.org"
        onDismiss={() => undefined}
      />
      <Banner headerText="Without a link" isClickable alertTitle="Notice" />
      <Banner headerText="Without an alert" backgroundColor="level1" onDismiss={() => undefined} />
    </Column>
  ),
}
