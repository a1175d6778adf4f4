/**
 * Runs asynchronous operations one after another, in the order of the calls, and goes on after one that
 * fails. Operations with different keys don't wait for each other.
 */
export function createPromiseQueue() {
  const last = new Map<string, Promise<unknown>>()
  return <T>(operation: () => Promise<T>, key = ''): Promise<T> => {
    const result = (last.get(key) ?? Promise.resolve()).then(operation)
    last.set(
      key,
      result.catch(() => undefined),
    )
    return result
  }
}
