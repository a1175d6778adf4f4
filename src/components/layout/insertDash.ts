/** Writes a "-" at these places of the text, as far as the text goes on behind them. */
export function insertDash(text: string | null | undefined, ...positions: number[]): string {
  const whole = text ?? ''
  const cuts = [0, ...positions.filter((position) => position < whole.length), whole.length]
  return cuts
    .slice(1)
    .map((cut, index) => whole.slice(cuts[index], cut))
    .join('-')
}
