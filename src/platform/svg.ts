/** Drawings: a browser has them of itself. */
export {
  Defs,
  Line,
  LinearGradient,
  Path,
  type PathProps,
  Rect,
  Stop,
  Svg,
  type SvgProps,
} from 'react-native-svg'
