import { drawTile } from '../maps/tiles.ts'
import { places } from '../seed/places.ts'
import { unchecked } from '../server/check.ts'
import { anyone, get, post } from '../server/endpoint.ts'
import { HttpError } from '../server/HttpError.ts'
import { json, Reply, type Service } from '../server/service.ts'
import { journal } from '../store/journal.ts'
import { page } from './site.ts'

const DAY_S = 24 * 60 * 60

/** The maps provider: positions of addresses, the map itself and directions. */
export const maps: Service = {
  prefix: '/maps',
  wrap: (result) => json(200, result),
  endpoints: [
    get('/api/geocode/json', anyone, ({ query }) => {
      const address = (query.get('address') ?? '').toLowerCase()
      const found = places.filter(
        ({ zip, town }) => address.includes(zip) || address.includes(town.toLowerCase()),
      )
      const results = found.map(({ lat, lng }) => ({ geometry: { location: { lat, lng } } }))
      return { status: results.length > 0 ? 'OK' : 'ZERO_RESULTS', results }
    }),
    get('/tiles/:zoom/:column/:file', anyone, ({ path: { zoom, column, file } }) => {
      const tile = drawTile(Number(zoom), Number(column), Number(file.replace(/\.svg$/, '')))
      if (!tile) throw new HttpError(404, 'The map has no such tile')
      return new Reply(200, 'image/svg+xml', tile, `public, max-age=${DAY_S}`)
    }),
    get('/directions', anyone, ({ query }) =>
      page('Directions', `The way to ${query.get('daddr')} would be shown here.`),
    ),
  ],
}

/** Keeps what the app's clients send, one entry or a list at a time. */
function keeper(prefix: string, kind: 'event' | 'report'): Service {
  const keep = ({ body }: { body: unknown }) => {
    const at = new Date().toISOString()
    for (const entry of Array.isArray(body) ? body : [body]) {
      journal.add(kind, { at, ...Object(entry) })
    }
  }
  return {
    prefix,
    wrap: () => json(200, {}),
    endpoints: [post('', anyone, unchecked, keep), post('/**', anyone, unchecked, keep)],
  }
}

export const reports = keeper('/reports', 'report')
