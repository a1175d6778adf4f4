import { places } from '../seed/places.ts'
import { unchecked } from '../server/check.ts'
import { anyone, get, post } from '../server/endpoint.ts'
import { json, type Service } from '../server/service.ts'
import { journal } from '../store/journal.ts'

/** The maps provider: an address in, a position out. */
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

export const analytics = keeper('/analytics', 'event')
export const reports = keeper('/reports', 'report')
