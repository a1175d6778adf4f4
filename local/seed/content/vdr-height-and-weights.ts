const SHORTEST = 58
const TALLEST = 80

/** Inches, and pounds at a body mass index of 27.5. */
export default Array.from({ length: TALLEST - SHORTEST + 1 }, (_, index) => {
  const height = SHORTEST + index
  return { id: index + 1, height, maxWeight: Math.floor((27.5 * height ** 2) / 703) }
})
