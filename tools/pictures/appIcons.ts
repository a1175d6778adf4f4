import { emblem, sisterEmblem } from '../../src/design/icons/emblems.ts'

const BASE = '#1B2632'
const SKY = '#0A78B4'

const service = (color: string) => `<path fill="${color}" fill-rule="evenodd" d="${emblem}"/>`

const sister = (color: string) =>
  `<path fill="${color}" fill-rule="evenodd" d="${sisterEmblem.star}"/>` +
  `<path fill="none" stroke="${color}" stroke-width="${sisterEmblem.orbitWidth}" stroke-linecap="round" d="${sisterEmblem.orbit}"/>`

/** A square picture with an emblem in its middle that takes this share of the width. */
function square(size: number, share: number, drawing: string, ground = ''): string {
  const scale = (size * share) / 48
  const corner = (size - 48 * scale) / 2
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">${ground}` +
    `<g transform="translate(${corner} ${corner}) scale(${scale})">${drawing}</g></svg>`
  )
}

const sky = `<rect width="100%" height="100%" fill="${BASE}"/><circle cx="50%" cy="50%" r="42%" fill="${SKY}"/>`
const white = '<rect width="100%" height="100%" fill="#FFF"/>'

/** What phones show outside the app, and the marks in the middle of QR codes. */
export const appIcons: Readonly<Record<string, string>> = {
  icon: square(1024, 0.6, service('#FFF'), sky),
  // Android cuts the edges off to its own shape.
  adaptiveIcon: square(1024, 0.46, service('#FFF')),
  splash: square(512, 0.96, service('#FFF')),
  notification: square(96, 0.9, service('#FFF')),
  favicon: square(64, 0.62, service('#FFF'), sky),
  valdrenLogoMark: square(128, 0.84, service(BASE), white),
  halvaneLogoMark: square(128, 0.84, sister(BASE), white),
}
