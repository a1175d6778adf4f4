/**
 * Props that hide a container from screen readers while `hidden` is true, and in a browser from the
 * keyboard focus as well.
 */
export const accessibilityElementsHidden = (hidden: boolean) => ({
  'aria-hidden': hidden,
  inert: hidden,
})
