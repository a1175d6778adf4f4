/*
 * Shows panels, dividers and the sliding trays for filters and new messages, put together from
 * their separate header, footer and body parts. Tray is the one example with state: a single
 * boolean opens the settings panel from the search row and closes it from the panel's header or
 * footer. The others are fixed markup, including a panel that is open from the start.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { CornerButton } from '#/components/base/CornerButton'
import { Text } from '#/components/base/Text'
import { CloseButton } from '#/components/dialogs/CloseButton'
import { SearchBox } from '#/components/form/SearchBox'
import { Divider, ThickDivider } from '#/components/lists/Divider'
import { ContentPanel, PanelTypes } from '#/components/panels/ContentPanel'
import {
  Panel,
  PanelBullet,
  PanelFooter,
  PanelHead,
  PanelNavIcon,
  PanelNavItem,
  PanelSeparator,
  PanelText,
  panelIconStyles,
} from '#/components/panels/Panel'
import { SettingsPanel } from '#/components/panels/SettingsPanel'
import {
  FilterTrayCloseButton,
  FilterTrayHeader,
  FilterTrayHeaderText,
  HomePageContainer,
  SearchContainer,
  SearchInputContainer,
  TabContainer,
} from '#/components/panels/searchParts'
import {
  borderBottomStyle,
  EmptyStateText,
  FieldLabel,
  NewChatInput,
  NewChatInputWrapper,
  TrayCloseButton,
  TrayHeader,
  TrayHeaderRow,
  TrayHeaderText,
  TrayHeaderTitle,
} from '#/components/panels/trayParts'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { Options } from '#/design/icons/Options'
import { UtilityLearn } from '#/design/icons/UtilityLearn'
import { UtilityTest } from '#/design/icons/UtilityTest'
import { LightPalette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import type { Examples } from './examples.ts'
import { Column } from './layout.tsx'

/**
 * The settings panel stays rendered whether it is open or not, and only its `open` prop changes.
 * Rendering it conditionally would unmount its children on closing and lose what was chosen in
 * them. It comes after the page inside the same View of height 360, so it is painted over the page
 * and not below it.
 */
function Tray() {
  // Three handlers write this: the corner button sets it to true, and the close button and Apply
  // both set it to false. Apply does nothing more than close, since the example has no filters to
  // store.
  const [open, setOpen] = useState(false)
  return (
    <View style={{ height: 360 }}>
      <HomePageContainer>
        <SearchContainer>
          <SearchInputContainer>
            <SearchBox placeholder="Search" />
          </SearchInputContainer>
          <CornerButton accessibilityLabel="Open filters" onPress={() => setOpen(true)}>
            <Options size={24} />
          </CornerButton>
        </SearchContainer>
        <TabContainer>
          <ThemeProvider palette={LightPalette}>
            <Column>
              <Text>What was found</Text>
            </Column>
          </ThemeProvider>
        </TabContainer>
      </HomePageContainer>
      <SettingsPanel
        open={open}
        header={
          <FilterTrayHeader style={borderBottomStyle}>
            <FilterTrayHeaderText weight="heading" scale="xl" tone="contrast">
              Filters
            </FilterTrayHeaderText>
            <FilterTrayCloseButton>
              <CloseButton
                accessibilityLabel="Close Filters"
                size={24}
                color={LightPalette.text.contrast}
                onPress={() => setOpen(false)}
              />
            </FilterTrayCloseButton>
          </FilterTrayHeader>
        }
        footer={<Button onPress={() => setOpen(false)}>Apply</Button>}
      >
        <Column>
          <Text>What is chosen here stays while the tray is closed.</Text>
        </Column>
      </SettingsPanel>
    </View>
  )
}

/** In place from its first frame on. */
const openTray = () => (
  <View style={{ height: 300 }}>
    <SettingsPanel
      open
      header={
        <TrayHeader>
          <TrayHeaderTitle>
            <TrayHeaderText weight="heading" scale="xl" tone="contrast">
              A new message to somebody
            </TrayHeaderText>
          </TrayHeaderTitle>
          <TrayCloseButton>
            <CloseButton size={24} color={LightPalette.text.contrast} />
          </TrayCloseButton>
        </TrayHeader>
      }
      footer={
        <NewChatInputWrapper>
          <NewChatInput>
            <Text>The first message</Text>
          </NewChatInput>
        </NewChatInputWrapper>
      }
    >
      <TrayHeaderRow style={{ paddingRight: 16 }}>
        <FieldLabel>
          <Text>To</Text>
        </FieldLabel>
        <SearchInputContainer>
          <SearchBox placeholder="Search" />
        </SearchInputContainer>
      </TrayHeaderRow>
      <EmptyStateText style={{ padding: 16 }}>Nobody found</EmptyStateText>
    </SettingsPanel>
  </View>
)

/**
 * Tray is listed as a component and `openTray` as a plain function. Both fit, because a function
 * that returns markup is a component too.
 */
export const panels: Examples = {
  // Assembles a whole panel from its parts in the order they appear: head, text, bullet, footer.
  // The separator is placed by hand between the two navigation items, so a third item would need
  // another one before it. The check icon takes `panelIconStyles` directly, whereas the footer
  // icons are wrapped in PanelNavIcon.
  Panel: () => (
    <Column>
      <Panel>
        <PanelHead>
          <Text weight="heading">Quick links</Text>
        </PanelHead>
        <PanelText>What you need before you leave.</PanelText>
        <PanelBullet>
          <GreenCheck size={24} style={panelIconStyles} />
          <Text>Pack your bag</Text>
        </PanelBullet>
        <PanelFooter>
          <PanelNavItem onPress={() => undefined}>
            <Text>Quiz</Text>
            <PanelNavIcon>
              <UtilityTest size={20} tone="utility" />
            </PanelNavIcon>
          </PanelNavItem>
          <PanelSeparator />
          <PanelNavItem onPress={() => undefined}>
            <Text>Flashcards</Text>
            <PanelNavIcon>
              <UtilityLearn size={20} tone="utility" />
            </PanelNavIcon>
          </PanelNavItem>
        </PanelFooter>
      </Panel>
    </Column>
  ),
  // Each kind appears first with its defaults and then with one prop changed, so the effect of
  // `weight` and of `height` can be compared side by side.
  Divider: () => (
    <Column>
      <Divider />
      <Divider weight="secondary" />
      <ThickDivider />
      <ThickDivider height={4} />
    </Column>
  ),
  // The first panel sets a type and has both header and footer; the second leaves out the type and
  // the header, which shows the defaults. Its `footerStyle` is an empty object on purpose
  // different from leaving the prop out: a default value in JavaScript applies only to
  // `undefined`, so an empty object counts as a given style.
  ContentPanel: () => (
    <View style={{ height: 320 }}>
      <ContentPanel
        type={PanelTypes.SUB_PANEL}
        header={<Text weight="heading">Header</Text>}
        footer={<Button>Footer</Button>}
      >
        <Column>
          <Text>Content</Text>
        </Column>
      </ContentPanel>
      <ContentPanel
        footer={<Button variant="secondary">A footer without edges</Button>}
        footerStyle={{}}
      >
        <Text>A plain sheet</Text>
      </ContentPanel>
    </View>
  ),
  SettingsPanel: Tray,
  'SettingsPanel, open': openTray,
}
