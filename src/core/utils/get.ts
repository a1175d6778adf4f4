/**
 * Reads a nested property by its path. Returns the fallback when any value on the path is falsy.
 */
export function get<T = unknown>(
  path: readonly (string | number)[],
  object: unknown,
  fallback?: T,
): T | undefined {
  let value = object
  for (const key of path) {
    value = (value as Record<string | number, unknown> | null | undefined)?.[key]
    if (!value) return fallback
  }
  return value as T
}
