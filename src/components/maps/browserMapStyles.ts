import { LightPalette } from '#/design/palettes'
import { Accessibility, BorderRadius, FontFamilies, FontSizes, Spacing } from '#/design/tokens'

/**
 * For the elements that Leaflet makes. Its own style sheet would be linked into the page, and hold up
 * the app's first screen.
 */
export const browserMapStyles = `
.leaflet-container { overflow: hidden; background: #F3F1EA; outline-offset: -2px; cursor: grab }
.leaflet-dragging .leaflet-container, .leaflet-dragging .leaflet-interactive { cursor: grabbing }
.leaflet-touch-drag { touch-action: none }
.leaflet-pane, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon {
  position: absolute; left: 0; top: 0; z-index: 400
}
.leaflet-tile-pane { z-index: 200 }
.leaflet-marker-pane { z-index: 600 }
.leaflet-popup-pane { z-index: 700 }
.leaflet-tile { visibility: hidden; pointer-events: none; user-select: none }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-interactive { cursor: pointer; user-select: none }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s ease-out }
.leaflet-zoom-anim .leaflet-tile { transition: none }
.leaflet-control-container > div { position: absolute; z-index: 1000 }
.leaflet-top { top: ${Spacing.s}px }
.leaflet-bottom { bottom: ${Spacing.s}px }
.leaflet-left { left: ${Spacing.s}px }
.leaflet-right { right: ${Spacing.s}px }
.leaflet-control-zoom a {
  display: block; width: ${Accessibility.minWidth}px; line-height: ${Accessibility.minHeight}px;
  font-size: ${FontSizes.l}px; text-align: center; text-decoration: none;
  color: ${LightPalette.text.contrast}; background: ${LightPalette.background.level0}
}
.leaflet-control-zoom a:first-child { border-radius: ${BorderRadius}px ${BorderRadius}px 0 0 }
.leaflet-control-zoom a:last-child { border-radius: 0 0 ${BorderRadius}px ${BorderRadius}px }
.leaflet-control-zoom .leaflet-disabled { color: ${LightPalette.text.nonessential}; cursor: default }
.leaflet-popup { position: absolute }
.leaflet-popup-content {
  padding: ${Spacing.s}px ${Spacing.xl}px ${Spacing.s}px ${Spacing.m}px; border-radius: ${BorderRadius}px;
  font: ${FontSizes.s}px/1.4 ${FontFamilies.openSansRegular}; color: ${LightPalette.text.contrast};
  background: ${LightPalette.background.level0}; box-shadow: 0 1px 6px rgba(0, 0, 0, .4)
}
.leaflet-popup-content strong { font: ${FontSizes.s}px/1.4 ${FontFamilies.openSansBold} }
.leaflet-popup-close-button {
  position: absolute; top: 0; right: 0; width: ${Spacing.xl}px; line-height: ${Spacing.xl}px;
  text-align: center; text-decoration: none; color: ${LightPalette.text.subtle}
}
`
