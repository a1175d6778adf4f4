/**
 * A name under which the file system keeps any text, and no two texts alike: a name from outside
 * can't leave the folder that it is kept in. Letters and blanks stay, since share sheets show the name.
 */
export const fileName = (name: string) =>
  name
    .replace(/[^\p{L}\p{M}\p{N} ]+/gu, encodeURIComponent)
    .replace(/%/g, '=')
    .replace(/^\./, '=2E')
