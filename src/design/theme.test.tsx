/*
 * Tests the colour helpers, the palette context and the style cache. Plain and Reader log their
 * draws in one shared list, so a redraw shows up as a new entry.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Pressable, Text } from 'react-native'
import { colorOf, DarkPalette, LightPalette, type Palette, withOpacity } from '#/design/palettes'
import { ThemeProvider, themed, themedStyles, useTheme } from '#/design/theme'

test.each([
  ['rgba(027, 038, 050, 1.00)', 0.5, 'rgba(027, 038, 050, 0.5)'],
  [DarkPalette.background.cover, 1, 'rgba(027, 038, 050, 1)'],
  ['rgba(84,199,252, 1.00)', 0, 'rgba(84,199,252, 0)'],
  ['rgb(1, 2, 3)', 0.7, 'rgba(1, 2, 3, 0.7)'],
  ['tomato', 0.5, 'tomato'],
  [undefined, 0.5, undefined],
])('the opacity of %p at %p is replaced', (color, opacity, expected) => {
  expect(withOpacity(color, opacity)).toBe(expected)
})

// ghost and highlight are each defined in the other palette only, and toString exists on the
// prototype but is no colour.
test.each([
  [LightPalette.text, 'action', 'rgba(10, 120, 180, 1.00)'],
  [LightPalette.text, 'ghost', undefined],
  [DarkPalette.background, 'highlight', undefined],
  [DarkPalette.background, 'toString', undefined],
  [DarkPalette.background, undefined, undefined],
])('a name that only some palettes hold may give no colour', (group, name, expected) => {
  expect(colorOf(group, name)).toBe(expected)
})

/**
 * Shared by the tests and not reset between them, so a test that compares it has to start by
 * emptying it.
 */
const drawn: string[] = []

function Plain() {
  drawn.push('plain')
  return null
}

function Reader({ name }: { name: string }) {
  const { id } = useTheme()
  drawn.push(`${name} ${id}`)
  return <Text>{`${name} ${id}`}</Text>
}

const Pinned = themed(Reader, LightPalette)

/**
 * The children come from outside, so their elements stay the same when the palette state changes
 * and React can skip those that read no context. Building them in here would redraw Plain too.
 */
function Switch({ children }: { children: React.ReactNode }) {
  const [palette, setPalette] = useState<Palette>(DarkPalette)
  return (
    <ThemeProvider palette={palette}>
      <Pressable role="button" onPress={() => setPalette(LightPalette)} />
      {children}
    </ThemeProvider>
  )
}

test('a change of the palette redraws only what reads it', async () => {
  await render(
    <Switch>
      <Plain />
      <Reader name="free" />
    </Switch>,
  )
  // splice(0) returns the log and empties it, which leaves only the draws after the press for the
  // second check.
  expect(drawn.splice(0)).toEqual(['plain', 'free DARK'])

  await fireEvent.press(screen.getByRole('button'))

  expect(drawn).toEqual(['free LIGHT'])
})

test('a pinned component and what it draws keep their palette', async () => {
  await render(
    <ThemeProvider palette={DarkPalette}>
      <Pinned name="pinned" />
    </ThemeProvider>,
  )
  // getByText throws when nothing matches, so the lookup itself is the assertion that the inner
  // light palette wins.
  screen.getByText('pinned LIGHT')
})

test('styles are made once for each palette', () => {
  const make = jest.fn((palette: Palette) => ({ box: { color: palette.text.default } }))
  const styles = themedStyles(make)

  const light = styles(LightPalette)
  expect(styles(DarkPalette).box.color).toBe(DarkPalette.text.default)
  // The copy is another object with the same id. Getting the same styles back shows that the cache
  // goes by id, so three calls run make twice.
  expect(styles({ ...LightPalette })).toBe(light)
  expect(make).toHaveBeenCalledTimes(2)
})
