/*
 * Answers map requests from local data. An address goes through the seeded places to coordinates,
 * tile coordinates go through `drawTile` to an SVG picture, and a request for directions gets a
 * simple page that repeats the destination. The three endpoints share no state.
 */
import { drawTile } from '../maps/tiles.ts'
import { places } from '../seed/places.ts'
import { anyone, get } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { json, Reply, type Service } from '../server/service.ts'
import { page } from './site.ts'

const DAY_S = 24 * 60 * 60

/** The maps provider: positions of addresses, the map itself and directions. */
export const maps: Service = {
  prefix: '/maps',
  wrap: (result) => json(200, result),
  endpoints: [
    get('/api/geocode/json', anyone, ({ query }) => {
      // Both sides are compared in lower case, and a town or zip may stand anywhere in the
      // address, so one address can give several results.
      const address = (query.get('address') ?? '').toLowerCase()
      const found = places.filter(
        ({ zip, town }) => address.includes(zip) || address.includes(town.toLowerCase()),
      )
      const results = found.map(({ lat, lng }) => ({ geometry: { location: { lat, lng } } }))
      return { status: results.length > 0 ? 'OK' : 'ZERO_RESULTS', results }
    }),
    get('/tiles/:zoom/:column/:file', anyone, ({ path: { zoom, column, file } }) => {
      // The last path part carries the row with its ending: "12.svg" becomes 12.
      const tile = drawTile(Number(zoom), Number(column), Number(file.replace(/\.svg$/, '')))
      if (!tile) throw new HttpError(404, 'The map has no such tile')
      return new Reply(200, 'image/svg+xml', tile, `public, max-age=${DAY_S}`)
    }),
    get('/directions', anyone, ({ query }) =>
      page('Directions', `The way to ${query.get('daddr')} would be shown here.`),
    ),
  ],
}
