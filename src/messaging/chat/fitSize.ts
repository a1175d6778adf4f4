interface Size {
  width?: number | null
  height?: number | null
}

/** Scales a size into a box and keeps its proportions; unknown sizes stay unknown. */
export function updateDimensions(
  { width, height }: Size,
  maxWidth = Number.POSITIVE_INFINITY,
  maxHeight = Number.POSITIVE_INFINITY,
): Size {
  if (!width || !height) return { width, height }
  const scale = Math.min(1, maxWidth / width, maxHeight / height)
  return { width: width * scale, height: height * scale }
}
