/** The props of a list that scrolls sideways. */
export const sideways = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  // A tap on an iPhone's clock scrolls to the top of the page only while a single list listens for it.
  scrollsToTop: false,
} as const
