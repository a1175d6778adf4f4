/** Takes what lies beneath something else out of reach: of touch, keys and screen readers. */
export const covered = (isCovered: boolean) => ({ 'aria-hidden': isCovered, inert: isCovered })
