/*
 * Lists links in a titled panel, each as a row with a label and an icon that runs its own handler
 * when pressed. The row is exported too, for use in a panel put together elsewhere.
 */
import { cloneElement, Fragment, type ReactElement } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Heading } from '#/components/base/Heading'
import { Margin } from '#/components/base/spacing'
import { Text } from '#/components/base/Text'
import { DetailContent } from '#/components/layout/DetailContent'
import {
  Panel,
  PanelHead,
  PanelNavIcon,
  PanelNavItem,
  PanelSeparator,
} from '#/components/panels/Panel'
import type { IconProps } from '#/design/icons/icon'

interface QuickLink {
  /**
   * Also the React key of the row, so two links in a panel must not share a label.
   */
  label: string
  icon: ReactElement<IconProps>
  onPress: () => void
  /** Props for the icon, which override the panel's own. */
  customProps?: IconProps
}

type QuickLinksProps = {
  /**
   * Separators go before every link but the first, so three links get two. An empty list still
   * shows the heading.
   */
  quickLinks: readonly QuickLink[]
  /** For the background layer behind the panel. */
  customStyles?: StyleProp<ViewStyle>
}

/** A panel of links that overlaps the header picture above it. */
export const QuickLinks = ({ quickLinks, customStyles }: QuickLinksProps) => (
  <DetailContent customStyles={customStyles}>
    <Panel style={Margin.bottom.l}>
      <PanelHead>
        <Heading type="secondary">Quick Links</Heading>
      </PanelHead>
      {quickLinks.map((link, index) => (
        <Fragment key={link.label}>
          {index > 0 && <PanelSeparator />}
          <QuickLinkRow {...link} />
        </Fragment>
      ))}
    </Panel>
  </DetailContent>
)

/**
 * Later props win: an icon passed with size 24 is drawn at 18, unless customProps sets a size.
 */
export const QuickLinkRow = ({ label, icon, onPress, customProps }: QuickLink) => (
  <PanelNavItem onPress={onPress}>
    <Text scale="s">{label}</Text>
    <PanelNavIcon>{cloneElement(icon, { size: 18, tone: 'utility', ...customProps })}</PanelNavIcon>
  </PanelNavItem>
)
