/**
 * Spread on a container, hides all of it from screen readers, or nothing. In a browser the keyboard
 * passes over it as well.
 */
export const accessibilityElementsHidden = (hidden: boolean) => ({
  'aria-hidden': hidden,
  inert: hidden,
})
