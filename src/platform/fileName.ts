/**
 * A name under which the file system keeps any text, and no two texts alike: a name from outside
 * can't leave the folder that it is kept in. Blanks stay, since share sheets show the name.
 */
export const fileName = (name: string) =>
  encodeURIComponent(name).replace(/%20/g, ' ').replace(/%/g, '=').replace(/^\./, '=2E')
