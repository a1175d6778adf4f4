import { useWindowDimensions } from 'react-native'

/** The width of the smallest phones. */
const SMALLEST_WIDTH = 320

/** Whether a large font leaves a line less text than the smallest phones show at normal size. */
export function useIsCramped() {
  const { fontScale, width } = useWindowDimensions()
  return width / fontScale < SMALLEST_WIDTH
}

/** Returns a function that raises a limit of lines, so that a large font cuts off no more of a text. */
export function useLineLimit() {
  const { fontScale } = useWindowDimensions()
  return (linesAtNormalSize: number) => linesAtNormalSize * Math.ceil(fontScale)
}
