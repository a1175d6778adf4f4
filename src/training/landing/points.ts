/** Points with one decimal place, unless it is a zero. */
export const pointsText = (points = 0) => String(Math.round(points * 10) / 10)
