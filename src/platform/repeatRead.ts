/** In milliseconds. */
const PAUSES = [100, 400]

/** Tries a read of the phone's stores three times: they fail for a moment while the phone is busy. */
export async function repeatRead<T>(read: () => Promise<T>): Promise<T> {
  for (const pause of PAUSES)
    try {
      return await read()
    } catch {
      await new Promise((resolve) => setTimeout(resolve, pause))
    }
  return read()
}
