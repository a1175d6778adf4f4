/** The device's clock. Everything that asks for the time asks here. */
export const now = () => Date.now()
