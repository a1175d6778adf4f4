/** The device's clock. All code reads the time here, so that tests can set it. */
export const now = () => Date.now()
