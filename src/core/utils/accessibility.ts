/** Spread on a container, hides all of it from screen readers, or nothing. */
export const accessibilityElementsHidden = (hidden: boolean) => ({ 'aria-hidden': hidden })
