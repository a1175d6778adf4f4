/** The letter of a place by its position in the list: "A" to "Z", then "10", "11" and so on. */
export const pinLabel = (index: number) => (index + 10).toString(36).toUpperCase()
