/**
 * A name under which the file system keeps any text, and no two texts alike: a name from outside
 * can't leave the folder that it is kept in.
 */
export const fileName = (name: string) =>
  encodeURIComponent(name).replace(/%/g, '=').replace(/^\./, '=2E')
