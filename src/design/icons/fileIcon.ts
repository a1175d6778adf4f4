import { icon, line, solid } from '#/design/icons/icon'

/** A sheet with a folded corner, marked with the letters of its file type. */
export function fileIcon(displayName: string, letters: string) {
  return icon(displayName, [
    line(
      'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8a2.4 2.4 0 0 1 1.7.7l3.6 3.6A2.4 2.4 0 0 1 20 8v12a2 2 0 0 1-2 2z' +
        'M14 2v5a1 1 0 0 0 1 1h5',
    ),
    solid(letters),
  ])
}
