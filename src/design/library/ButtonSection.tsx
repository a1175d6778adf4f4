/*
 * Shows the button variants twice, once under the light palette and once under the dark one. Each
 * example wraps its buttons in a theme provider of its own, so the two palettes can stand on one
 * page.
 */
import { View } from 'react-native'
import { Button } from '#/components/base/Button'
import { buttonVariants } from '#/components/base/buttonVariants'
import { Text } from '#/components/base/Text'
import { Section } from '#/design/library/Section'
import { DarkPalette, LightPalette, type Palette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'
import { Spacing } from '#/design/tokens'

export function ButtonSection() {
  return (
    <Section title="Buttons">
      <ButtonExample palette={LightPalette} title="LIGHT" />
      <ButtonExample palette={DarkPalette} title="DARK" />
    </Section>
  )
}

/**
 * The view paints the palette's own background, because the page behind it is light in both cases.
 * The label ends in ' Button', by which the page test counts 18 buttons: 9 variants in 2 palettes.
 */
function ButtonExample({ palette, title }: { palette: Palette; title: string }) {
  return (
    <ThemeProvider palette={palette}>
      <View
        style={{ backgroundColor: palette.background.level0, padding: Spacing.m, gap: Spacing.s }}
      >
        <Text>{` ${title} PALETTE `}</Text>
        {buttonVariants.map((variant) => (
          <Button key={variant} variant={variant}>{`${variant} Button`}</Button>
        ))}
      </View>
    </ThemeProvider>
  )
}
