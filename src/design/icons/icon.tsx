import type { FunctionComponent } from 'react'
import type { ColorValue } from 'react-native'
import { Path, Svg, type SvgProps } from 'react-native-svg'
import { colorOf, type TextTone } from '#/design/palettes'
import { useTheme } from '#/design/theme'

/** Every icon answers to the same props. What is not listed here goes to the root of the drawing. */
export type IconProps = Omit<SvgProps, 'children' | 'color'> & {
  /** Width and height of the square box: layout units, or '100%' to fill the container. */
  size?: number | string
  color?: ColorValue
  /** A text colour of the palette in force, used when no `color` is given. */
  tone?: TextTone
}

export type IconComponent = FunctionComponent<IconProps>

/** One part of a drawing. Without a colour of its own it takes the icon's. */
type Shape = {
  d: string
  /** Line width; a part without one is filled. */
  stroke?: number
  color?: string
  opacity?: number
}

type Drawing = {
  shapes: Shape[]
  /** Width and height of the drawing's grid. */
  grid: [number, number]
}

/** The weight of all lines on the common grid of 24 by 24. */
const WEIGHT = 1.5

const DEFAULT_SIZE = 64

export function line(d: string, color?: string, stroke = WEIGHT): Shape {
  return { d, color, stroke }
}

/** Holes are cut by the even-odd rule. */
export function solid(d: string, color?: string, opacity?: number): Shape {
  return { d, color, opacity }
}

function Icon({
  drawing: { shapes, grid },
  size = DEFAULT_SIZE,
  color,
  tone,
  ...rest
}: IconProps & { drawing: Drawing }) {
  const { text } = useTheme()
  const own = color ?? colorOf(text, tone) ?? text.default
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${grid[0]} ${grid[1]}`} {...rest}>
      {shapes.map((shape) => (
        <Path
          key={shape.d}
          d={shape.d}
          opacity={shape.opacity}
          {...(shape.stroke
            ? {
                fill: 'none',
                stroke: shape.color ?? own,
                strokeWidth: shape.stroke,
                strokeLinecap: 'round',
                strokeLinejoin: 'round',
              }
            : { fill: shape.color ?? own, fillRule: 'evenodd' })}
        />
      ))}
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
