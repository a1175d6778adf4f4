/** Hashes the key to a colour between red and yellow-green. */
export function generateColor(key = ''): string {
  let hash = 0
  for (let at = 0; at < key.length; at++) hash = (Math.imul(hash, 31) + key.charCodeAt(at)) | 0
  return hslToRgb((Math.abs(hash) / 0x7fffffff) * 100, 0.6, 0.6)
}

function hslToRgb(hue: number, saturation: number, lightness: number) {
  const reach = saturation * Math.min(lightness, 1 - lightness)
  const channel = (offset: number) => {
    const place = (offset + hue / 30) % 12
    const value = lightness - reach * Math.max(-1, Math.min(place - 3, 9 - place, 1))
    return Math.round(value * 255)
  }
  return `rgb(${channel(0)}, ${channel(8)}, ${channel(4)})`
}
