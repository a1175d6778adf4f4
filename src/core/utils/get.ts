/**
 * Follows keys down into nested records. A step that finds nothing, zero or an empty text ends in the
 * fallback.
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
