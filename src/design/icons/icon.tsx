import type { FunctionComponent } from 'react'
import type { ColorValue } from 'react-native'
import { colorOf, type TextTone } from '#/design/palettes'
import { useTheme } from '#/design/theme'
import { Path, type PathProps, Svg, type SvgProps } from '#/platform/svg'

/** Every icon answers to the same props. What is not listed here goes to the root of the drawing. */
export type IconProps = Omit<SvgProps, 'children' | 'color'> & {
  /** Width and height of the square box: layout units, or '100%' to fill the container. */
  size?: number | string
  color?: ColorValue
  /** A text colour of the palette in force, used when no `color` is given. */
  tone?: TextTone
}

export type IconComponent = FunctionComponent<IconProps>

type Paint = {
  /** A fixed colour. Without one the part follows the icon's props and the palette. */
  color?: string
  /** A colour that only an explicit `color` of the caller replaces. */
  unless?: string
  opacity?: number
}

type Pen = Paint & {
  width?: number
  /** Square line ends and sharp corners in place of round ones. */
  square?: boolean
}

export type Shape = { d: string; paint: Paint; pen?: Pen }

type Drawing = {
  shapes: Shape[]
  /** Width and height of the drawing's grid. */
  grid: [number, number]
}

/** The weight of all lines on the common grid of 24 by 24. */
const WEIGHT = 1.5

const DEFAULT_SIZE = 64

export function line(d: string, pen: Pen = {}): Shape {
  return { d, paint: pen, pen }
}

/** Holes are cut by the even-odd rule. */
export function solid(d: string, paint: Paint = {}): Shape {
  return { d, paint }
}

function strokeProps({ width = WEIGHT, square }: Pen, stroke: ColorValue): PathProps {
  return {
    fill: 'none',
    stroke,
    strokeWidth: width,
    strokeLinecap: square ? 'square' : 'round',
    strokeLinejoin: square ? 'miter' : 'round',
    strokeMiterlimit: square ? 10 : undefined,
  }
}

function Icon({
  drawing: { shapes, grid },
  size = DEFAULT_SIZE,
  color,
  tone,
  ...rest
}: IconProps & { drawing: Drawing }) {
  const { text } = useTheme()
  const toned = colorOf(text, tone) ?? text.default
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${grid[0]} ${grid[1]}`} {...rest}>
      {shapes.map(({ d, paint, pen }) => {
        const ink = paint.color ?? color ?? paint.unless ?? toned
        return (
          <Path
            key={d}
            d={d}
            opacity={paint.opacity}
            {...(pen ? strokeProps(pen, ink) : { fill: ink, fillRule: 'evenodd' })}
          />
        )
      })}
    </Svg>
  )
}

/**
 * Makes an icon from its drawing; a text is one outline in the common weight. A `testID` given here
 * replaces the caller's.
 */
export function icon(
  displayName: string,
  outline: string | Shape[],
  { grid = [24, 24], testID }: { grid?: [number, number]; testID?: string } = {},
): IconComponent {
  const drawing = { shapes: typeof outline === 'string' ? [line(outline)] : outline, grid }
  const fixed = testID ? { testID } : undefined
  return Object.assign((props: IconProps) => <Icon {...props} {...fixed} drawing={drawing} />, {
    displayName,
  })
}
