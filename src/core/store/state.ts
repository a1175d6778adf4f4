/**
 * The state of the whole app. Each slice adds its row in its own file
 * (`declare module '#/core/store/state'`), so that selectors are typed without importing slices.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices fill it
export interface RootState {}
