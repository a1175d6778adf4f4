/** The device's clock. All code reads the time here, so that tests can set it. */
export const now = () => Date.now()

/** A tap this soon after a change on the screen can have been meant for what was there before. */
export const DOUBLE_TAP_MS = 600
