const MAX_MB = 50

/** A picked file is gone or too large to be sent: another try, or another network, can't help. */
export class UnsendableFile extends Error {}

/** Phones read a file into memory to send it, and a video of a minute can be too large for that. */
export function failIfTooLarge(size: number) {
  if (size > MAX_MB * 2 ** 20) throw new UnsendableFile(`Files above ${MAX_MB} MB can't be sent`)
}
