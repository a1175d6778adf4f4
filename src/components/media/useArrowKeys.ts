/** Phones turn pages by touch. */
export function useArrowKeys(_onPress: (step: 1 | -1) => void): void {}
