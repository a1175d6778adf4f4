/**
 * The whole state of the app. Each slice adds its own row where it is written
 * (`declare module '#/core/store/state'`), so that selectors know every slice and import none.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the slices fill it
export interface RootState {}
