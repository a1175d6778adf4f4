/*
 * Crosses the sides with the spacing tokens into two lookup tables of one-property styles, built
 * once while the module loads.
 */
import { Spacing } from '#/design/tokens'

type SizeName = keyof typeof Spacing
type Size = SizeName | (typeof Spacing)[SizeName]

/** What each side is called in a style, after "margin" or "padding". */
const SIDES = {
  all: '',
  horizontal: 'Horizontal',
  vertical: 'Vertical',
  top: 'Top',
  right: 'Right',
  bottom: 'Bottom',
  left: 'Left',
} as const

type Side = keyof typeof SIDES
type Fragment<Kind extends string, S extends Side> = {
  readonly [property in `${Kind}${(typeof SIDES)[S]}`]: number
}
type Table<Kind extends string> = {
  readonly [side in Side]: Readonly<Record<Size, Fragment<Kind, side>>>
}

/** `Margin.top.m` and `Margin.top[16]` are the same ready-made piece of style. */
export const Margin = table('margin')
export const Padding = table('padding')

/**
 * Runs during module load: the function is hoisted above its two calls, but `SIDES` is a const and
 * has to stay above them.
 */
function table<Kind extends 'margin' | 'padding'>(kind: Kind): Table<Kind> {
  const sides = Object.entries(SIDES).map(([side, suffix]) => {
    const fragments = Object.entries(Spacing).flatMap(([name, size]) => {
      const fragment = { [`${kind}${suffix}`]: size }
      // With kind 'margin', side `top` and size 16, both keys lead to the one object { marginTop:
      // 16 }.
      return [
        [name, fragment],
        [size, fragment],
      ]
    })
    return [side, Object.fromEntries(fragments)]
  })
  return Object.fromEntries(sides)
}
