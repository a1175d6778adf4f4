/**
 * Props that hide a container from screen readers while `hidden` is true, and in a browser from the
 * keyboard focus as well.
 */
export const accessibilityElementsHidden = (hidden: boolean) => ({
  'aria-hidden': hidden,
  inert: hidden,
  // Phones leave out the native view of a container that only lays out, unless it is hidden. So each
  // change would move all views inside to another parent.
  collapsable: false,
})
