/*
 * Checks how icons choose their colours, which props reach the drawing, what the gallery lists,
 * and that the icon files follow the naming rule. The colour and prop tests go through `draw`,
 * which renders one icon under a palette and uses `shapes` to collect its painted paths. The last
 * two tests render nothing: one reads the list, the other reads the directory and loads each
 * matching module.
 */
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { render, screen } from '@testing-library/react-native'
import { processColor } from 'react-native'
import { AngleRight } from '#/design/icons/AngleRight'
import { Download } from '#/design/icons/Download'
import type { IconComponent, IconProps } from '#/design/icons/icon'
import { iconList } from '#/design/icons/iconList'
import { SimpleCamera } from '#/design/icons/SimpleCamera'
import { UnitQrCodes } from '#/design/icons/UnitQrCodes'
import { DarkPalette, LightPalette, type Palette } from '#/design/palettes'
import { ThemeProvider } from '#/design/theme'

/**
 * The part of a rendered JSON node that the tests read. Each field is optional because a text
 * child is a plain string and has none of them.
 */
type Drawn = { type?: string; props?: Record<string, unknown>; children?: unknown }

/**
 * Walks the tree depth first and puts a node before its descendants, so the paths come out in the
 * order in which they are painted.
 */
function shapes(node: Drawn): Drawn[] {
  const below = Array.isArray(node.children) ? node.children.flatMap(shapes) : []
  return node.type === 'RNSVGPath' ? [node, ...below] : below
}

/**
 * Renders the icon under the given palette and returns the root node with one colour per path.
 * Each call renders anew, and `screen` then refers to the latest rendering.
 */
async function draw(Icon: IconComponent, props: IconProps, palette: Palette = LightPalette) {
  const { toJSON } = await render(
    <ThemeProvider palette={palette}>
      <Icon {...props} />
    </ThemeProvider>,
  )
  const root = toJSON() as Drawn
  // A line has its ink in `stroke` and no real fill, while a solid has no stroke. Reading `stroke`
  // first therefore finds the ink of both.
  const colors = shapes(root).map(({ props: { stroke, fill } = {} }) => stroke ?? fill)
  return { root, colors: colors as { payload: unknown }[] }
}

const { text } = LightPalette

// The rows follow the order of choice in the icon: a part's fixed colour, the caller's `color`,
// the part's `unless` colour, then the tone or the default text colour. UnitQrCodes shows the
// third step: a tone leaves its three colours alone, but `color: 'red'` replaces each of them.
test.each<[string, IconComponent, IconProps, Palette, string[]]>([
  ['the default tone', AngleRight, {}, LightPalette, [text.default]],
  ['its tone', AngleRight, { tone: 'subtle' }, DarkPalette, [DarkPalette.text.subtle]],
  ['the default for an unknown tone', AngleRight, { tone: 'ghost' }, LightPalette, [text.default]],
  [
    'its colour before its tone',
    AngleRight,
    { color: 'red', tone: 'action' },
    DarkPalette,
    ['red'],
  ],
  ['fixed colours', SimpleCamera, { color: 'red', tone: 'action' }, LightPalette, ['#49515B']],
  [
    'its own colours',
    UnitQrCodes,
    { tone: 'action' },
    DarkPalette,
    ['#C64B4B', '#B3B3B3', '#212121'],
  ],
  ['one colour for all parts', UnitQrCodes, { color: 'red' }, DarkPalette, ['red', 'red', 'red']],
])('an icon takes %s', async (_, Icon, props, palette, expected) => {
  const { colors } = await draw(Icon, props, palette)
  // The rendered payload is a processed colour, so the expected strings go through `processColor`
  // before the comparison. The order of the parts counts too.
  expect(colors.map(({ payload }) => payload)).toEqual(expected.map((color) => processColor(color)))
})

test('sizes and other props reach the drawing, but some icons keep their own test id', async () => {
  expect((await draw(Download, {})).root.props).toMatchObject({ width: 64, height: 64 })
  await draw(Download, { size: '100%', testID: 'save', accessibilityLabel: 'Save' })
  expect(screen.getByTestId('save').props).toMatchObject({
    width: '100%',
    accessibilityLabel: 'Save',
  })
  // AngleRight has a test id of its own, which is spread after the caller's props and so wins over
  // 'save'. `getByTestId` throws when it finds nothing, which makes this line an assertion.
  await draw(AngleRight, { testID: 'save' })
  screen.getByTestId('AngleRight')
})

test('the gallery lists its icons in order, each once', () => {
  const names = iconList().map(({ displayName }) => displayName)
  expect(new Set(names).size).toBe(169)
  // Samples at both ends and at the two badges catch a shifted list without repeating it whole.
  expect([names[0], names[12], names[63], names[168]]).toEqual([
    'ACheck',
    'AppleStore',
    'GooglePlay',
    'SvgUnitQrCodes',
  ])
})

test('there are 200 icons and the three of the chat and the countdown', () => {
  // The capital first letter and the plain `.ts` ending pick the files of single icons. Helpers
  // such as `ground.ts` and `iconList.ts`, and the `.tsx` files, stay out.
  const files = readdirSync(__dirname).filter((name) => /^[A-Z]\w*\.ts$/.test(name))
  for (const file of files) {
    const name = file.replace('.ts', '')
    // A file must export a component under its own name, and the display name may add the prefix
    // 'Svg': `WenloSummaryUser.ts` passes with 'SvgWenloSummaryUser'. The array path looks up the
    // export first, then its `displayName`.
    expect(require(join(__dirname, file))).toHaveProperty(
      [name, 'displayName'],
      expect.stringMatching(`^(Svg)?${name}$`),
    )
  }
  expect(files).toHaveLength(203)
})
