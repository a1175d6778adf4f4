/** A row of one of the app's tables whose module is still to be written. */
export interface Missing {
  missing: string
}

/** `module` is where the row's owner will put it, as the import names it. */
export const missing = (module: string): Missing => ({ missing: module })
